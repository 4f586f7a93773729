import { capitalizeFirstLetter } from '@/state/basics/strings';
import { settings } from '@/state/core/settings';
import type { TextsByLanguage } from './contentRecords';
import { getContentData } from './getContentData';

type TitleTable = 'lessonTitles' | 'moduleTitles';

/** Returns the title that the server has set for a lesson or module in one language. */
function getTitleInLanguage(table: TitleTable, id: string, language: string): string | undefined {
  const titles: Record<string, TextsByLanguage> | undefined = getContentData()[table];
  const title = titles && Object.hasOwn(titles, id) ? titles[id]?.[language] : undefined;
  return title ? capitalizeFirstLetter(title) : undefined;
}

export function getLocalTitle(table: TitleTable, id: string): string | undefined {
  return getTitleInLanguage(table, id, settings.language);
}

export function getEnglishTitle(table: TitleTable, id: string): string | undefined {
  return getTitleInLanguage(table, id, 'English');
}
