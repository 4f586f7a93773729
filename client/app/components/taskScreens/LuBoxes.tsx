import type { ReactElement } from 'react';
import { Box } from '@/components/signBox/Box';
import type { Sizing } from '@/components/signBox/BoxProps';
import { capWidthOfSign } from '@/components/signBox/cut/capWidthOfSign';
import { capHeightByMaxHeightToWidth } from '@/layout/learnScreen/capHeightByMaxHeightToWidth';
import { getSizeParams } from '@/layout/learnScreen/getSizeParams';
import { widthSignArea } from '@/layout/learnScreen/signColumn';
import { cw } from '@/layout/units';
import type { LanguageUnit } from '@/state/content/LanguageUnit';
import { gState } from '@/state/core/gState';
import type { Task } from '@/state/tasks/Task';
import { SignColumn } from './SignColumn';

interface LuBoxProps extends Sizing {
  /** Replaces the first recording of the sign. */
  videoId?: string | null;
  videoSpeedMax?: number;
  caption?: string;
  showLuIllustration?: boolean;
}

const MARGIN_TOP_SECONDARY_BOX_CW = 8;

/** The main sign of a task, in the sign column. */
export function MainLuBox(props: LuBoxProps): ReactElement {
  return (
    <SignColumn>
      <LuBox {...props} />
    </SignColumn>
  );
}

/** The main or secondary sign of a task or info screen. */
export function LuBox({
  isMainLu = true,
  offTop,
  offBottom,
  width,
  leftSkew,
  ...boxProps
}: LuBoxProps & { isMainLu?: boolean }): ReactElement {
  const { activeTask, activeLessonInfoScreen } = gState;
  const languageUnit = isMainLu ? getMainLu() : getSecondaryLu();
  if (!languageUnit) throw new Error('cce6a1e83f');
  const videoId = (isMainLu && getMainVideoId(activeTask)) || boxProps.videoId;
  const widthOfContent = widthSignArea();
  const height = capHeightByMaxHeightToWidth({
    height: getSizeParams().getHeightMainSign() ?? 0,
    width: widthOfContent,
  });
  const waitsForPress = !activeTask && activeLessonInfoScreen?.getIfToAutoplay() === false;
  return (
    <Box
      key={[languageUnit.getId(), videoId].join()}
      {...boxProps}
      {...getCaptionProps(activeTask)}
      languageUnit={languageUnit}
      videoId={videoId}
      width={boxProps.showLuIllustration ? widthOfContent : capWidthOfSign({ width: widthOfContent, height })}
      height={height}
      marginTop={isMainLu ? undefined : cw(MARGIN_TOP_SECONDARY_BOX_CW)}
      sizing={{ offTop, offBottom, width, leftSkew }}
      dontAutoplay={waitsForPress}
      playOnce={waitsForPress}
      addGreyOutline
    />
  );
}

function getMainLu(): LanguageUnit | undefined {
  const { activeTask, activeLessonInfoScreen } = gState;
  if (activeTask) return 'getSignLu' in activeTask ? activeTask.getSignLu() : activeTask.getMainLu();
  if (!activeLessonInfoScreen) throw new Error('55650eb224');
  return activeLessonInfoScreen.getMainLu();
}

function getSecondaryLu(): LanguageUnit | null | undefined {
  const { activeTask, activeLessonInfoScreen } = gState;
  if (!activeTask) return activeLessonInfoScreen?.getSecondaryLu();
  const lu = 'getSecondaryLu' in activeTask ? activeTask.getSecondaryLu() : null;
  if (!lu) throw new Error('8aa3e5e289');
  return lu;
}

function getMainVideoId(task: Task | null): string | null {
  return task && 'getMainVideoId' in task ? task.getMainVideoId() : null;
}

function getCaptionProps(task: Task | null) {
  if (task) {
    return {
      showCaption: task.getIfToShowMainLuCaptions(),
      showCaptionOnSubmit: task.getIfToShowMainLuCaptionsOnSubmit(),
      captionsAreInGloss: task.getIfMainLuCaptionsAreInGloss(),
    };
  }
  const infoScreen = gState.activeLessonInfoScreen;
  return {
    showCaption: infoScreen?.getIfToShowCaptions(),
    captionsAreInGloss: infoScreen?.getIfCaptionsAreInGloss(),
  };
}
