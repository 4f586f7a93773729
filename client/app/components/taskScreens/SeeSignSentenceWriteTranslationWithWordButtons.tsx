import type { ReactElement } from 'react';
import { View } from 'react-native';
import { getSizeParams } from '@/layout/getSizeParams';
import { MainLuBox } from './LuBoxes';
import { TaskHeader } from './TaskHeader';
import { TaskTextOptionsSection } from './TaskTextOptionsSection';
import { UserAnswerTextSentence } from './UserAnswerTextSentence';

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
