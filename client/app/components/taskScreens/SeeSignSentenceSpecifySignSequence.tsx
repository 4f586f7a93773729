import type { ReactElement } from 'react';
import { View } from 'react-native';
import { getSizeParams } from '@/layout/learnScreen/getSizeParams';
import { heightMainLearnContent } from '@/layout/learnScreen/learnContentHeights';
import { taskLayoutParams } from '@/layout/learnScreen/taskLayoutParams';
import { OptionRows } from './answers/OptionRows';
import { SignSequenceAnswerArea } from './answers/SignSequenceAnswerArea';
import { MainLuBox } from './LuBoxes';
import { TaskHeader } from './TaskHeader';

const { heightMultiplierNonSignSection } = taskLayoutParams.SEE_SIGN_SENTENCE_SPECIFY_SIGN_SEQUENCE;

/** A signed sentence, whose signs the learner puts in order. */
export function SeeSignSentenceSpecifySignSequence(): ReactElement {
  const sizes = getSizeParams();
  const heightUnderHeader =
    heightMainLearnContent() -
    (sizes.getTaskContentPaddingBottom() ?? 0) -
    (sizes.getTaskInternalHeaderHeight() ?? 0) -
    (sizes.getHeightMainSign() ?? 0);
  return (
    <>
      <MainLuBox />
      <TaskHeader />
      <View
        style={{
          minHeight: heightUnderHeader * heightMultiplierNonSignSection,
          justifyContent: 'center',
          alignItems: 'center',
        }}
      >
        <SignSequenceAnswerArea />
        <OptionRows />
      </View>
    </>
  );
}
