import type { ReactNode } from 'react';
import { Div } from '@/components/generic/Div';
import { SubComponent } from '@/components/generic/SubComponent';
import {
  type GlossHoleItem,
  getGlossHoleAnswerLines,
  getGlossHoleAnswerSizing,
  splitAtHole,
} from '@/layout/answers/glossHoleAnswer';
import { taskLayoutParams } from '@/layout/learnScreen/taskLayoutParams';
import { cw, fs, widthMainLearnContent } from '@/layout/units';
import { getHexColorMix } from '@/state/basics/getHexColorMix';
import { gState } from '@/state/core/gState';
import type { Topic } from '@/state/core/topics';
import type { Task_GlossHole } from '@/state/tasks/Task_GlossHole';
import { trans } from '@/texts/trans';
import { getAnswerLook } from './answerState';
import { PickedChip } from './PickedChip';

interface FillInHoleAnswerSectionProps {
  marginTopCW: number;
  marginBottomCW: number;
  /** Shows the correct option instead of the picked one. */
  showCorrectOption?: boolean;
}

interface HoleSizes {
  sf: number;
  fontSizeFS: number;
  buttonHeightCW: number;
}

/** The gloss of a sentence, with the picked chip in its hole. */
export class FillInHoleAnswerSection extends SubComponent<FillInHoleAnswerSectionProps> {
  subTo: Topic[] = ['Task answer-state was changed', 'Task-answer was submitted'];

  render(): ReactNode {
    const { marginTopCW, marginBottomCW } = this.props;
    const gloss = {
      ...splitAtHole(getTask().getGlossTextWithHole()),
      holeText: this.getOption()?.getText() ?? '',
    };
    const sizes = getGlossHoleAnswerSizing(gloss);
    const lines = getGlossHoleAnswerLines({ ...gloss, ...sizes });
    return (
      <Div putSelfCenterHorizontal marginTopCW={marginTopCW} marginBottomCW={marginBottomCW}>
        {lines.map((line, index) => (
          <Div
            // biome-ignore lint/suspicious/noArrayIndexKey: a line is its place
            key={index}
            flexDirection
            putContentCenter
            minHeightCW={sizes.buttonHeightCW}
            maxWidthNum={widthMainLearnContent()}
          >
            {line.map((item, place) => this.renderItem(item, place, sizes, gloss.spaceFollowsHole))}
          </Div>
        ))}
      </Div>
    );
  }

  private getOption() {
    return this.props.showCorrectOption ? getTask().getCorrectOption() : getTask().getSelectedOption();
  }

  private renderItem(
    item: GlossHoleItem,
    place: number,
    sizes: HoleSizes,
    spaceFollowsHole: boolean,
  ): ReactNode {
    if (item.type === 'text') {
      return <Div key={place} text={item.text} fontSizeFS={sizes.fontSizeFS} />;
    }
    const { sf } = sizes;
    const padding = taskLayoutParams.FILL_IN_GLOSS_HOLE.holeAnswer.paddingHorizontalAroundHoleCW * sf;
    const option = this.getOption();
    return (
      <Div key="hole" paddingLeftCW={padding} paddingRightCW={spaceFollowsHole ? padding : undefined}>
        {option ? (
          <PickedChip key={option.getText()} option={option} look={getAnswerLook(option)} sf={sf} />
        ) : (
          renderEmptyHole(sizes)
        )}
      </Div>
    );
  }
}

const getTask = () => gState.activeTask as Task_GlossHole;

function renderEmptyHole({ sf, fontSizeFS, buttonHeightCW }: HoleSizes): ReactNode {
  const params = taskLayoutParams.FILL_IN_GLOSS_HOLE.holeAnswer;
  const { underlineColorBase, underlineColorMix, underlineColorMixRatio } = params;
  const underText = Math.max(0, (buttonHeightCW - fontSizeFS) / 2) - params.underlinePaddingBottomAdjustCW;
  return (
    <Div
      role="img"
      aria-label={trans('Missing sign')}
      heightCW={buttonHeightCW}
      justifyContent="flex-end"
      paddingBottomNum={Math.max(0, cw(underText))}
    >
      <Div
        dataSet={{ look: 'line' }}
        heightNum={params.underlineHeightNum * sf}
        widthNum={fs(params.lineLengthMinFS) * sf}
        backgroundColor={getHexColorMix(underlineColorBase, underlineColorMix, underlineColorMixRatio)}
      />
    </Div>
  );
}
