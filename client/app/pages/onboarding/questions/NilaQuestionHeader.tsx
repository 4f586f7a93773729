import type { ReactElement } from 'react';
import { type AssetId, assets } from '@/assets/assets';
import { Div } from '@/components/generic/Div';
import { AutoSizeSpeechBubble } from '@/components/generic/speechBubble/AutoSizeSpeechBubble';
import { useTopics } from '@/components/generic/useTopics';
import { getTextEnlargement } from '@/layout/fontScale';
import { splitIntoLines } from '@/layout/text/splitIntoLines';
import { cw, fs } from '@/layout/units';
import { gState } from '@/state/core/gState';
import { settings } from '@/state/core/settings';
import type { TextId } from '@/texts/table';
import { addBoldTextSections } from '@/texts/textSections';
import { getRawTrans } from '@/texts/trans';

const guideHeaderConfig = {
  speechBubble: { widthCW: 216, textWidthFraction: 0.9, tailYFraction: 0.52 },
  dog: { sourceId: 'Lottie_dogReading', widthCW: 100, heightFactor: 1.3 },
  text: { fontSizeFS: 16, maxFontScale: 1.25 },
  textAlone: { fontSizeFS: 18, lineHeightFS: 22.5, boldLevel: 3 },
  textIdByPage: new Map<string, TextId>([
    ['NilaNotificationsPage', "I'll remind you to practice, so it becomes a habit!"],
    ['NilaWhatYouAchievePage', 'Here is what you can achieve in 3 months!'],
    ['NilaNamePage', 'Create a profile to save your progress!'],
    ['NilaEmailPage', 'Create a profile to save your progress!'],
  ]),
} as const;

/** The guide and her speech bubble. One edition shows only her words. */
export function NilaQuestionHeader(): ReactElement {
  useTopics('Option was clicked');
  if (settings.isPakistan)
    return <Div text={getRawSpeech().replaceAll('*', '')} {...guideHeaderConfig.textAlone} textAlignCenter />;
  const { speechBubble, dog, text } = guideHeaderConfig;
  const { widthCW, tailYFraction } = speechBubble;
  return (
    <Div flexDirection="row" putContentCenter>
      <Div
        sourceId={dog.sourceId}
        widthCW={dog.widthCW}
        heightCW={(getAssetHeight(dog.sourceId, dog.widthCW) ?? 0) * dog.heightFactor}
      />
      <Div aria-live="polite">
        <AutoSizeSpeechBubble
          content={getSpeech()}
          minWidthCW={widthCW}
          maxWidthCW={widthCW}
          fontSizeFS={text.fontSizeFS}
          maxFontScale={text.maxFontScale}
          tailSide="left"
          tailYFraction={tailYFraction}
        />
      </Div>
    </Div>
  );
}

function getRawSpeech(): string {
  const textId =
    guideHeaderConfig.textIdByPage.get(gState.activePage) ??
    gState.activeQuestionaireStep?.getSpeechBubbleTextId();
  if (!textId) throw new Error('KtfiYv');
  return getRawTrans(textId) as string;
}

function getSpeech() {
  const { text, speechBubble } = guideHeaderConfig;
  const lines = splitIntoLines({
    text: getRawSpeech(),
    // `splitIntoLines` assumes the usual limit for large texts
    fontSize: (fs(text.fontSizeFS) * getTextEnlargement(text.maxFontScale)) / getTextEnlargement(),
    maxWidth: cw(speechBubble.widthCW) * speechBubble.textWidthFraction,
  });
  return addBoldTextSections(lines);
}

/** Returns the height for the picture's aspect ratio. */
export function getAssetHeight(assetId: AssetId, width: number): number | null {
  const asset = assets.assets[assetId];
  if (asset?.w && asset.h) return (width * asset.h) / asset.w;
  console.warn('pKJkEu', assetId);
  return null;
}
