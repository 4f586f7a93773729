import type { InfoScreenRecord } from '@/state/content/data/contentRecords';
import { type Line, splitChoices } from './readCourseFile';
import type { SignBook } from './SignBook';

/** Playback rate of signs on info screens. */
const EXPLAINING_SPEED = 0.7;
/** Default framing, as for all clips. */
export const SIGNER_FILLS_BOX = { offTop: 3, offBottom: 7, width: 75 };

/** Reads "Info: Headline" with its paragraphs and "Signs: Me | You" below it. */
export function readInfoScreen(headline: string, line: Line, book: SignBook): InfoScreenRecord {
  const signLine = line.lines.find(({ text }) => text.startsWith('Signs: '));
  const signs = signLine ? splitChoices(signLine.read().slice('Signs: '.length)) : [];
  const paragraphs = line.lines.filter((below) => below !== signLine).map((below) => below.read());
  if (!paragraphs.length || !signs.length || signs.length > 2) {
    book.complain(
      line.place,
      'An info screen needs a paragraph, and a line "Signs: Me | You" with one or two signs.',
    );
  }
  const unpaired = paragraphs.find((text) => text.split('*').length % 2 === 0);
  if (unpaired) book.complain(line.place, `One "*" has no partner in "${unpaired}".`);
  const ids = signs.map((sign) => book.read(sign, signLine!.place));
  return {
    typeOfThing: 'LESSON_INFO_SCREEN',
    id: headline
      .toLowerCase()
      .replace(/[^a-z0-9 ]/g, '')
      .replaceAll(' ', '_'),
    headlineText: headline,
    textParagraphs: paragraphs,
    signsToShow: ids,
    captionsAreInGloss: ids.some((id) => id.includes(' ')),
    videoSpeedMax: EXPLAINING_SPEED,
    videoSizings: ids.map(() => SIGNER_FILLS_BOX),
  };
}
