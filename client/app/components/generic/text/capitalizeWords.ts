import { capitalizeFirstLetter } from '@/state/basics/strings';

/** Capitalizes the first letter of every word. */
export function capitalizeWords(text: string): string {
  return text.split(' ').map(capitalizeFirstLetter).join(' ');
}
