import type { ReactElement } from 'react';
import { Div } from '@/components/generic/Div';
import { LoadingScreen } from '@/components/generic/LoadingScreen';
import { LottieAnimationMobile } from '@/components/generic/LottieAnimationMobile';
import { Caption } from './Caption';

export function Animations(): ReactElement {
  return (
    <>
      <Caption text="LoadingScreen in a box of 140 pixels" />
      <Div heightNum={140} widthNum={240} makeYellow>
        <LoadingScreen />
      </Div>
      <Caption text="through Div, looping" />
      <Div sourceId="Lottie_dogIdle" widthNum={120} />
      <Caption text="plays once after a second" />
      <LottieAnimationMobile sourceId="Lottie_dogCelebrate" widthNum={120} loop={false} playAfterMs={1000} />
      <Caption text="first frame, last frame" />
      <Div flexDirection gapNum={20}>
        <LottieAnimationMobile sourceId="Lottie_streakFire" widthNum={80} freezeAtFirstFrame />
        <LottieAnimationMobile sourceId="Lottie_streakFire" widthNum={80} lastFrameOnly />
      </Div>
      <Caption text="an animated picture, a video" />
      <Div sourceId="Loading_AmimatedLoadingDots" widthNum={80} />
      <Div sourceId="Video_Streak_StreakIsBorn_MP4" widthNum={120} />
    </>
  );
}
