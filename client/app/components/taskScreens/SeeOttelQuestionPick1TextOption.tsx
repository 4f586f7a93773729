import type { ReactElement, ReactNode } from 'react';
import { View } from 'react-native';
import { type AssetId, assets } from '@/assets/assets';
import { Div } from '@/components/generic/Div';
import { useTopics } from '@/components/generic/useTopics';
import { getSizeParams } from '@/layout/learnScreen/getSizeParams';
import { widthSignArea } from '@/layout/learnScreen/signColumn';
import { taskLayoutParams } from '@/layout/learnScreen/taskLayoutParams';
import { cw } from '@/layout/units';
import { gState } from '@/state/core/gState';
import { TaskTextOptionsSection } from './answers/TaskTextOptionsSection';
import { SignColumn } from './SignColumn';
import { TaskHeader } from './TaskHeader';

const { illustration, paddingTopIllustrationCW } = taskLayoutParams.SEE_OTTEL_QUESTION_PICK_1_TEXT_OPTION;

/** A question that the mascot asks. */
export function SeeOttelQuestionPick1TextOption(): ReactElement {
  return (
    <>
      <Questioner />
      <TaskHeader />
      <TaskTextOptionsSection />
    </>
  );
}

/** The mascot, who reacts to the answer. All three pictures are rendered, so that none loads late. */
function Questioner(): ReactNode {
  useTopics('Task-answer was submitted');
  const shownId = getPictureId();
  return (
    <SignColumn>
      {Object.values(illustration).map((id) => (
        <View key={id} style={{ display: id === shownId ? 'flex' : 'none' }}>
          {renderPicture(id)}
        </View>
      ))}
    </SignColumn>
  );
}

function renderPicture(type: AssetId): ReactElement {
  const maxWidth = widthSignArea();
  const areaHeight = getSizeParams().getHeightMainSign() ?? 0;
  const fitted = assets.getHeightAndWidth({ type, maxWidth, maxHeight: areaHeight });
  const maxHeight = Math.max(0, areaHeight - cw(paddingTopIllustrationCW));
  const { width, height } = assets.getHeightAndWidth({ type, maxWidth, maxHeight });
  return (
    <Div widthNum={maxWidth} heightNum={areaHeight} putContentBottom>
      <Div
        sourceId={type}
        widthNum={width}
        heightNum={height}
        marginBottomNum={Math.max(0, (areaHeight - fitted.height) / 2)}
      />
    </Div>
  );
}

function getPictureId(): AssetId {
  const task = gState.activeTask;
  if (!task?.answerHasBeenSubmitted()) return illustration.preAnswerAssetId;
  return task.answerIsCorrect() ? illustration.correctAssetId : illustration.wrongAssetId;
}
