import type { ReactElement } from 'react';
import { Button } from '@/components/generic/button/Button';
import { Div } from '@/components/generic/Div';
import { palette } from '@/layout/palette';
import { CollectionHeaderSection } from './CollectionHeaderSection';

const params = {
  illustrationCW: 120,
  title: { fontSizeFS: 18, boldLevel: 3, color: palette.headline, marginTopCW: 24 },
  explanation: { fontSizeFS: 14, color: '#686D73', marginTopCW: 8, marginBottomCW: 32 },
} as const;

/** Shown if the collection of a link is private or could not be loaded. */
export function UnknownCollection({ onPressTryAgain }: { onPressTryAgain: () => void }): ReactElement {
  return (
    <Div makeScreenSize alignItems="center">
      <CollectionHeaderSection />
      <Div flexGrow makeStandardWidth putContentCenter>
        <Div sourceId="Illustration_Dog_Sad" widthCW={params.illustrationCW} />
        <Div textId="This collection could not be found" role="heading" {...params.title} textAlignCenter />
        <Div textId="It may be private, or there is no connection." {...params.explanation} textAlignCenter />
        <Button textId="Try again" onPress={onPressTryAgain} />
      </Div>
    </Div>
  );
}
