import type { ReactElement } from 'react';
import { Button } from '@/components/generic/button/Button';
import { Div } from '@/components/generic/Div';
import { TopBar } from '@/components/topBar/TopBar';

/** Shown instead of a lesson that can't be entered. The exit icon leaves the page. */
export function LessonDidNotOpen({ onPressTryAgain }: { onPressTryAgain: () => void }): ReactElement {
  return (
    <Div makeScreenSize backgroundColor="#FBFBFB">
      <TopBar />
      <Div flexGrow putContentCenter>
        <Div sourceId="Illustration_Dog_Sad" widthCW={200} />
        <Div
          role="alert"
          textId="Oops! Something went wrong."
          fontSizeFS={22}
          marginTopCW={24}
          textAlignCenter
        />
      </Div>
      <Button textId="Try again" onPress={onPressTryAgain} setScreenBottomMargin />
    </Div>
  );
}
