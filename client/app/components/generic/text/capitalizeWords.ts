import { capitalizeFirstLetter } from '@/state/basics/strings';

export function capitalizeWords(text: string): string {
  return text.split(' ').map(capitalizeFirstLetter).join(' ');
}
