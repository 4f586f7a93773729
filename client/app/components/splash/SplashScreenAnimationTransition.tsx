import { type ReactNode, useEffect, useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { LottieAnimationMobile } from '@/components/generic/LottieAnimationMobile';
import { palette } from '@/layout/palette';
import { splashScreen } from '@/platform/drawing/splashScreen';
import { gState } from '@/state/core/gState';
import { logToLogPage } from '@/state/core/logToLogPage';
import { sub, unsub } from '@/state/core/notify';

const LOGO_SIZE = 96;

/**
 * Covers the app until the first page is ready, in the colour of the system's splash screen, which it replaces without
 * a visible change. The system's bars stay visible: showing them later would move the page.
 */
export function SplashScreenAnimationTransition(): ReactNode {
  const [isHidden, setIsHidden] = useState(gState.splashScreenWasHidden);
  const startedAt = useRef(Date.now()).current;
  const isRevealed = useRef(false);

  const log = (step: string, comment?: string) =>
    logToLogPage({
      categoryLevels: ['Splash launch', 'SplashScreenAnimationTransition', step],
      comment,
      params: { msSinceStart: Date.now() - startedAt },
    });

  useEffect(() => {
    const hide = () => setIsHidden(gState.splashScreenWasHidden);
    hide();
    sub('splashScreenWasHidden', hide);
    return () => unsub('splashScreenWasHidden', hide);
  }, []);

  if (isHidden || !splashScreen.isTakenOver) return null;

  async function reveal(): Promise<void> {
    if (isRevealed.current) return;
    isRevealed.current = true;
    try {
      await splashScreen.hide();
      log('reveal', 'native splash hidden');
    } catch (error) {
      log('reveal', String(error));
    }
  }

  return (
    <View style={styles.layer} onLayout={reveal} testID="splash">
      <LottieAnimationMobile sourceId="Lottie_DogWaveCircle" widthNum={LOGO_SIZE} heightNum={LOGO_SIZE} />
    </View>
  );
}

const styles = StyleSheet.create({
  layer: {
    ...StyleSheet.absoluteFill,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: palette.yellow.main,
    pointerEvents: 'none',
  },
});
