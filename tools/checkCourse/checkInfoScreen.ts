import type { InfoScreenRecord } from '@/state/content/data/contentRecords';
import { ensureArr } from '@/state/content/data/ensureArr';
import type { Complain, CourseBook } from './CourseBook';

const MAX_SIGNS = 2;

/** `idsSeen` holds the ids of all info screens before this one. */
export function checkInfoScreen(
  screen: InfoScreenRecord,
  idsSeen: Set<string>,
  book: CourseBook,
  complain: Complain,
): void {
  const { id, headlineText, videoSizings } = screen;
  if (!id) complain('has an info screen without an id.');
  else if (idsSeen.has(id)) complain(`has the info screen "${id}", whose id another one has too.`);
  if (id) idsSeen.add(id);
  if (!headlineText) complain(`has the info screen "${id}" without a headline.`);

  const paragraphs = screen.textParagraphs ?? ensureArr(screen.textParagraph);
  if (paragraphs.length === 0 || paragraphs.some((text) => !text?.trim())) {
    complain(`has the info screen "${id}" without a text, or with an empty paragraph.`);
  }
  const unpaired = paragraphs.find((text) => text.split('*').length % 2 === 0);
  if (unpaired) complain(`has a "*" without a partner in "${unpaired}".`);

  const videoIds = ensureArr(screen.videoIdsToShow ?? screen.videoIdToShow);
  const luIds = ensureArr(screen.signsToShow ?? screen.signToShow);
  const signs = videoIds.length > 0 ? videoIds : luIds;
  if (videoIds.length > 0 && luIds.length > 0)
    complain(`has the info screen "${id}" with both signs and videos.`);
  if (signs.length === 0 || signs.length > MAX_SIGNS) {
    complain(`has the info screen "${id}" with ${signs.length} signs. It needs one or two.`);
  }
  for (const sign of signs) book.need(sign, complain, `shows on the info screen "${id}" the sign`);
  if (Array.isArray(videoSizings) && videoSizings.length !== signs.length) {
    complain(`has the info screen "${id}" with ${videoSizings.length} framings for ${signs.length} signs.`);
  }
}
