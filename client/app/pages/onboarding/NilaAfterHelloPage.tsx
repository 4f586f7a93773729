import { Div } from '@/components/generic/Div';
import { AutoSizeSpeechBubble } from '@/components/generic/speechBubble/AutoSizeSpeechBubble';
import { ColumnWithFooter } from '@/components/screen/ColumnWithFooter';
import { PageSettings } from '@/navFlow/PageSettings';
import { trans } from '@/texts/trans';
import { createPage } from '../Page';
import { ContinueButton } from './ContinueButton';

const nilaAfterHelloParams = {
  speechBubble: { maxWidthCW: 300, fontSizeFS: 15 },
  questionCount: 2,
  dog: { sourceId: 'Lottie_dogReading', widthCW: 180 },
} as const;

const nilaAfterHelloPageSettings = new PageSettings({});

/** The guide says what comes next. */
export const NilaAfterHelloPage = createPage('NilaAfterHelloPage', nilaAfterHelloPageSettings, () => {
  const { speechBubble, questionCount, dog } = nilaAfterHelloParams;
  const text = trans('Just X quick questions before we start your first lesson!', questionCount);
  return (
    <ColumnWithFooter footer={<ContinueButton />}>
      <AutoSizeSpeechBubble content={text} {...speechBubble} />
      <Div {...dog} />
    </ColumnWithFooter>
  );
});
