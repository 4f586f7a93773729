import { isDeepStrictEqual } from 'node:util';
import type { ContentData } from '@/state/content/data/contentRecords';
import { editionData } from '@/state/core/editionData';

/**
 * The course as apps fetch it. One that is as it was published before stays the same, so that nobody has to fetch it again.
 */
export function publishContent(content: ContentData, earlier?: ContentData): ContentData {
  const { signLanguage } = editionData;
  // The modules name their lessons
  const modules = Object.entries(content.modules).map(([id, { lessons: _, ...module }]) => [id, module]);
  const published: ContentData = JSON.parse(
    JSON.stringify({ ...content, modules: Object.fromEntries(modules), signLanguage }),
  );
  if (!earlier) return published;
  if (isDeepStrictEqual({ ...earlier, msUpdate: published.msUpdate }, published)) return earlier;
  // Also a course that goes back to an earlier state is news
  return { ...published, msUpdate: Math.max(published.msUpdate, earlier.msUpdate + 1) };
}
