import { capitalizeFirstLetter } from '@/state/basics/strings';

/** Every word with a capital first letter. Blanks stay as they are. */
export function capitalizeWords(text: string): string {
  return text.split(' ').map(capitalizeFirstLetter).join(' ');
}
