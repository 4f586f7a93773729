import type { ReactElement } from 'react';
import { View } from 'react-native';
import { getSizeParams } from '@/layout/learnScreen/getSizeParams';
import { taskLayoutParams } from '@/layout/learnScreen/taskLayoutParams';
import { FillInHoleAnswerSection } from './answers/FillInHoleAnswerSection';
import { OptionRows } from './answers/OptionRows';
import { MainLuBox } from './LuBoxes';
import { TaskHeader } from './TaskHeader';

const { answerSection } = taskLayoutParams.FILL_IN_GLOSS_HOLE;

/** A signed sentence, and its gloss with one sign missing. */
export function FillInGlossHole(): ReactElement {
  return (
    <>
      <MainLuBox />
      <TaskHeader />
      <View style={{ minHeight: getSizeParams().getHeightNonMainLuSection(), justifyContent: 'center' }}>
        <FillInHoleAnswerSection {...answerSection} />
        <OptionRows />
      </View>
    </>
  );
}
