import type { ReactElement } from 'react';
import { View } from 'react-native';
import { distanceButtonsToScreenBottom } from '@/components/generic/button/buttonMeasures';
import { useTopics } from '@/components/generic/useTopics';
import { ActionButton } from '@/components/learnBottomBar/ActionButton';
import { Turtle } from '@/components/signBox/layers/Turtle';
import { getTurtleSizeCW, turtleParams } from '@/components/signBox/layers/turtleParams';
import { heightUnderTopBar } from '@/layout/learnScreen/learnContentHeights';
import { cw, screenWidth_native, widthIfConstrainedByRatio } from '@/layout/units';
import { pressContinueInConversation } from '@/lessonActions/pressContinueInConversation';
import { Video } from '@/platform/video/Video';
import { abParams } from '@/state/core/abParams';
import { gState } from '@/state/core/gState';
import { settings } from '@/state/core/settings';

const fullConversationParams = {
  video: {
    maxWidthConstraintRatio: 1.25,
    /** Fraction of the height that stays free for the button. */
    reservedHeightFraction: 0.28,
  },
};

/** Shows a whole dialogue as one video, before the learner takes it step by step. */
export function FullConversation(): ReactElement {
  useTopics('Speed-button was pressed');
  const height = heightUnderTopBar();
  const size = getFullConvoVideoSize(height);
  const turtleSizeCW = getTurtleSizeCW(size.width);
  const inset = cw(turtleSizeCW) * turtleParams.cornerInsetSizeFraction;
  return (
    <View
      style={{
        height,
        width: screenWidth_native(),
        alignItems: 'center',
        justifyContent: 'space-between',
        paddingBottom: distanceButtonsToScreenBottom(),
      }}
    >
      <View style={size}>
        <Video
          source={gState.activeLesson?.getFullConvoUrl()}
          {...size}
          resizeMode="contain"
          muted
          controls
          rate={gState.speedButtonIsSelected ? abParams.slowSignSpeed : 1}
        />
        <View style={{ position: 'absolute', top: inset, right: inset, zIndex: 10 }}>
          <Turtle sizeCW={turtleSizeCW} />
        </View>
      </View>
      <ActionButton variant="continue_blue" onPress={pressContinueInConversation} />
    </View>
  );
}

/** Returns the largest video size that fits above the button. */
export function getFullConvoVideoSize(height: number): { width: number; height: number } {
  const { maxWidthConstraintRatio, reservedHeightFraction } = fullConversationParams.video;
  const { videoRatio } = settings;
  const widthOfHeight = Math.max(0, height * (1 - reservedHeightFraction)) * videoRatio;
  const width = Math.min(widthIfConstrainedByRatio(maxWidthConstraintRatio), widthOfHeight);
  return { width, height: width / videoRatio };
}
