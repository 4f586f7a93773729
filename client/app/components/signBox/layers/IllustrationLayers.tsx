import type { ReactElement } from 'react';
import type { LayerProps } from '@/components/signBox/BoxProps';
import { CaptionLayer, getIfHasCaption } from './CaptionLayer';
import { FadeIn } from './FadeIn';
import { LayerStack } from './LayerStack';
import { LuIllustrationLayer } from './LuIllustrationLayer';
import { OnPressLayer } from './OnPressLayer';
import { OptionSelecionLayer } from './OptionSelecionLayer';
import { PictureFrame } from './PictureFrame';

/** The meaning of a sign, as a picture or text, with the layers over it. */
export function IllustrationLayers(props: LayerProps): ReactElement {
  return (
    <FadeIn style={{ width: props.width, height: props.height }}>
      <LayerStack>
        <PictureFrame {...props}>
          <LuIllustrationLayer {...props} />
        </PictureFrame>
        {getIfHasCaption(props) && <CaptionLayer {...props} />}
        {props.isOption && <OptionSelecionLayer {...props} />}
        {(props.option || props.onPress) && <OnPressLayer {...props} />}
      </LayerStack>
    </FadeIn>
  );
}
