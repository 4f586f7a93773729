import type { ReactElement } from 'react';
import { View } from 'react-native';
import { getSizeParams } from '@/layout/getSizeParams';
import { taskLayoutParams } from '@/layout/taskLayoutParams';
import { FillInHoleAnswerSection } from './FillInHoleAnswerSection';
import { MainLuBox } from './LuBoxes';
import { OptionRows } from './OptionRows';
import { TaskHeader } from './TaskHeader';

const { answerSection } = taskLayoutParams.FILL_IN_GLOSS_HOLE;

/** A signed sentence, and its gloss in which one sign is missing. */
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
