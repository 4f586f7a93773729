import type { ReactElement } from 'react';
import { View } from 'react-native';
import { getSizeParams } from '@/layout/learnScreen/getSizeParams';
import { TaskTextOptionsSection } from './answers/TaskTextOptionsSection';
import { UserAnswerTextSentence } from './answers/UserAnswerTextSentence';
import { MainLuBox } from './LuBoxes';
import { TaskHeader } from './TaskHeader';

/** A signed sentence, which the learner translates with word buttons. */
export function SeeSignSentenceWriteTranslationWithWordButtons(): ReactElement {
  return (
    <>
      <MainLuBox />
      <TaskHeader />
      <View
        style={{
          minHeight: getSizeParams().getHeightNonMainLuSection(),
          justifyContent: 'center',
          alignItems: 'center',
        }}
      >
        <UserAnswerTextSentence />
        <TaskTextOptionsSection />
      </View>
    </>
  );
}
