import type { ReactElement } from 'react';
import { View } from 'react-native';
import { assets } from '@/assets/assets';
import { AnimationPlayer } from '@/platform/drawing/AnimationPlayer';

const SIZE = 70;

/** Shown until content is ready. Rotates with reduced motion, too, because the rotation means "wait". */
export function LoadingScreen(): ReactElement {
  return (
    <View role="progressbar" style={{ flexGrow: 1, justifyContent: 'center', alignItems: 'center' }}>
      <AnimationPlayer
        document={assets.get('Lottie_loadingAnimation')}
        width={SIZE}
        height={SIZE}
        autoPlay
        loop
      />
    </View>
  );
}
