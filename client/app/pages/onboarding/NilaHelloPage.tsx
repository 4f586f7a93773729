import { Div } from '@/components/generic/Div';
import { AutoSizeSpeechBubble } from '@/components/generic/speechBubble/AutoSizeSpeechBubble';
import { ColumnWithFooter } from '@/components/screen/ColumnWithFooter';
import { splitIntoLines } from '@/layout/text/splitIntoLines';
import { cw, fs } from '@/layout/units';
import { PageSettings } from '@/navFlow/PageSettings';
import { trans } from '@/texts/trans';
import { createPage } from '../Page';
import { ContinueButton } from './ContinueButton';

const nilaHelloParams = {
  speechBubble: { maxWidthCW: 215, textWidthFraction: 0.8, textId: "Hi there! I'm Nila!", fontSizeFS: 15 },
  dog: { sourceId: 'Lottie_dogCelebrate', widthCW: 250 },
} as const;

const nilaHelloPageSettings = new PageSettings({});

/** The guide introduces herself. */
export const NilaHelloPage = createPage('NilaHelloPage', nilaHelloPageSettings, () => {
  const { speechBubble, dog } = nilaHelloParams;
  const { maxWidthCW, textWidthFraction, textId, fontSizeFS } = speechBubble;
  const text = splitIntoLines({
    text: trans(textId),
    fontSize: fs(fontSizeFS),
    maxWidth: cw(maxWidthCW) * textWidthFraction,
  });
  return (
    <ColumnWithFooter footer={<ContinueButton />}>
      <AutoSizeSpeechBubble content={text} maxWidthCW={maxWidthCW} fontSizeFS={fontSizeFS} />
      <Div {...dog} />
    </ColumnWithFooter>
  );
});
