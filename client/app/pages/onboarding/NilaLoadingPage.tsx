import type { ReactElement } from 'react';
import { Div } from '@/components/generic/Div';
import { palette } from '@/layout/palette';
import { standardWidth } from '@/layout/units';
import type { TextId } from '@/texts/table';

interface NilaLoadingPageProps {
  capsTextId?: TextId;
  textId: TextId;
}

const nilaLoadingPageParams = {
  illustration: { sourceId: 'Lottie_highFive', standardWidthFraction: 0.98, marginTopCW: -80 },
  caps: { textId: 'LOADING...', color: palette.headline, boldLevel: 3.5, fontSizeFS: 14.5 },
  sentence: {
    color: palette.headline,
    marginTopCW: 16,
    fontSizeFS: 16,
    lineHeightFS: 22,
    boldLevelHighlightedSegments: 4,
  },
} as const;

/** Shows a fact about the course for a few seconds. */
export function NilaLoadingPage({ capsTextId, textId }: NilaLoadingPageProps): ReactElement {
  const { illustration, caps, sentence } = nilaLoadingPageParams;
  return (
    <Div makeScreenSize putContentCenter>
      <Div
        sourceId={illustration.sourceId}
        widthNum={standardWidth() * illustration.standardWidthFraction}
        marginTopCW={illustration.marginTopCW}
      />
      <Div {...caps} role="heading" textId={capsTextId ?? caps.textId} textAlignCenter />
      <Div {...sentence} textId={textId} makeStandardWidth textAlignCenter balanceLines aria-live="polite" />
    </Div>
  );
}
