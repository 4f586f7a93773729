import { getGlossHoleAnswerSizing, splitAtHole } from '@/layout/answers/glossHoleAnswer';
import { layOutMatchBoard } from '@/layout/answers/multiMatchLayout';
import { spellKeyParams } from '@/layout/answers/optionParams';
import { getSpellKeyRows } from '@/layout/answers/spellKeyRows';
import {
  estimateTextOptionsSectionHeight,
  estimateTextOptionsSectionVisualRowCount,
  getSpaceBetweenTextOptionRows,
} from '@/layout/answers/textOptionsSection';
import { cw, fs, widthMainLearnContent } from '@/layout/units';
import { estimateSignSequenceAnswerAreaHeight, estimateUserAnswerTextSentenceHeight } from './answerHeights';
import type { SizeParams } from './SizeParams';
import { widthSignColumn } from './signColumn';
import { taskLayoutParams } from './taskLayoutParams';

const MARGIN_TOP_BOXES_CW = 8;

/** Sizes of everything in a task except its sign. */
export interface TaskPlan
  extends Partial<
    Pick<
      SizeParams,
      | 'marginTopUserAnswer'
      | 'marginBottomUserAnswer'
      | 'marginTopOptionRows'
      | 'marginBottomOptionRows'
      | 'heightOptionRows'
    >
  > {
  /** Height of everything under the sign and the task header. */
  heightNonSignSection: number;
}

/** Computes the sizes of the answer area. Returns null for tasks that consist of signs only. */
export function planTask(task: App.Task, freeHeight: number): TaskPlan | null {
  switch (task.taskType) {
    case 'SEE_CUSTOM_QUESTION_PICK_1_TEXT_OPTION':
    case 'SEE_OTTEL_QUESTION_PICK_1_TEXT_OPTION':
    case 'SEE_SIGN_PICK_FROM_4_TEXT_TRANSLATIONS':
    case 'SEE_SIGN_PICK_FROM_MANY_TEXT_TRANSLATIONS':
      return planOptionRows(task);
    case 'SEE_CUSTOM_QUESTION_PICK_TEXT_OPTIONS':
      return {
        ...planOptionRows(task),
        marginTopUserAnswer: freeHeight * taskLayoutParams[task.taskType].marginTopUserAnswerFraction,
      };
    case 'FILL_IN_GLOSS_HOLE':
      return planGlossHole(task);
    case 'SEE_SIGN_SENTENCE_WRITE_TRANSLATION_WITH_WORD_BUTTONS':
      return planWordButtons(task);
    case 'SEE_SIGN_SENTENCE_SPECIFY_SIGN_SEQUENCE':
      return planSignSequence(task, freeHeight);
    case 'SPELL_FROM_VIDEO':
      return planSpelling(task);
    case 'SEE_TRANSLATION_ANSWER_YES_OR_NO': {
      const { paddingTopCW, button } = taskLayoutParams[task.taskType].yesNoSection;
      return { heightNonSignSection: cw(paddingTopCW) + cw(button.heightCW) + cw(2) };
    }
    case 'SEE_SIGN_PICK_FROM_2_IMAGE_OPTIONS':
    case 'SEE_IMAGE_PICK_FROM_2_SIGN_OPTIONS': {
      const { optionRowHeightFraction, maxOptionRowHeightWidthFraction } = taskLayoutParams[task.taskType];
      const height = Math.min(
        widthSignColumn() ? freeHeight : freeHeight * optionRowHeightFraction,
        widthMainLearnContent() * maxOptionRowHeightWidthFraction,
      );
      const marginTopOptionRows = cw(MARGIN_TOP_BOXES_CW);
      return {
        marginTopOptionRows,
        heightOptionRows: height,
        heightNonSignSection: marginTopOptionRows + height,
      };
    }
    case 'MULTI_MATCH_SIGNS_WITH_TRANSLATIONS':
      return planMultiMatch(task);
    default:
      return null;
  }
}

function planOptionRows(task: App.Task_Options): TaskPlan {
  const params = taskLayoutParams[task.taskType];
  const marginTopOptionRows = cw(
    'marginTopOptionRowsCW' in params
      ? params.marginTopOptionRowsCW
      : taskLayoutParams.defaultWhiteSpaceAboveTextAlternativesSectionCW,
  );
  return { marginTopOptionRows, heightNonSignSection: marginTopOptionRows + getOptionsHeight(task) };
}

function getOptionsHeight(task: App.Task_Options | App.Task_GlossHole): number {
  return estimateTextOptionsSectionHeight({ taskType: task.taskType, task });
}

/** Returns the margin above the chips. A single row gets a larger one. */
function getMarginTopChips(
  task: App.Task_Options | App.Task_GlossHole,
  margins: { marginTopOptionRowsCW_oneRow: number; marginTopOptionRowsCW_multiRow: number },
): number {
  const rows = estimateTextOptionsSectionVisualRowCount({ taskType: task.taskType, task });
  return cw(rows === 1 ? margins.marginTopOptionRowsCW_oneRow : margins.marginTopOptionRowsCW_multiRow);
}

function planGlossHole(task: App.Task_GlossHole): TaskPlan {
  const params = taskLayoutParams.FILL_IN_GLOSS_HOLE;
  const gloss = splitAtHole(task.getGlossTextWithHole());
  // A long sign that is put into the hole can make the sentence wrap
  const answerHeights = ['', ...task.getOptions().map((option) => option.getText())].map(
    (holeText) => getGlossHoleAnswerSizing({ ...gloss, holeText }).answerRowHeightPx,
  );
  const marginTopOptionRows = getMarginTopChips(task, params);
  const { marginTopCW, marginBottomCW } = params.answerSection;
  return {
    marginTopOptionRows,
    heightNonSignSection:
      cw(marginTopCW) +
      Math.max(...answerHeights) +
      cw(marginBottomCW) +
      marginTopOptionRows +
      getOptionsHeight(task),
  };
}

function planWordButtons(task: App.Task_Options): TaskPlan {
  const { answerSection, optionRowsSection } =
    taskLayoutParams.SEE_SIGN_SENTENCE_WRITE_TRANSLATION_WITH_WORD_BUTTONS;
  const sentenceHeight = estimateUserAnswerTextSentenceHeight({
    text: task.getMainLu().getTranslation() || task.getTextSoFar(),
    extraLinesEstimate: answerSection.heightEstimation.extraLinesEstimate,
  });
  const margins = {
    marginTopUserAnswer: cw(answerSection.marginTopCW),
    marginBottomUserAnswer: cw(answerSection.marginBottomCW),
    marginTopOptionRows: cw(optionRowsSection.marginTopCW),
    marginBottomOptionRows: cw(optionRowsSection.marginBottomCW),
  };
  const marginsHeight = Object.values(margins).reduce((sum, margin) => sum + margin, 0);
  return { ...margins, heightNonSignSection: marginsHeight + sentenceHeight + getOptionsHeight(task) };
}

function planSignSequence(task: App.Task_Options, freeHeight: number): TaskPlan {
  const params = taskLayoutParams.SEE_SIGN_SENTENCE_SPECIFY_SIGN_SEQUENCE;
  const marginTopUserAnswer = freeHeight * params.marginTopUserAnswerFraction;
  const marginTopOptionRows = getMarginTopChips(task, params.optionRowsSection);
  const answerHeight = estimateSignSequenceAnswerAreaHeight({
    textArr: task.getMainLu().getGlossButtonTexts() ?? [],
    containerWidth: widthMainLearnContent(),
    gapBetweenItems: getSpaceBetweenTextOptionRows(),
    chipMarginBottom: cw(params.answerArea.marginBottomSelectedOptionCW),
    minHeightExtraCW: params.answerArea.minHeightExtraCW,
    extraWrapRowsEstimate: params.answerArea.extraWrapRowsEstimate,
  });
  return {
    marginTopUserAnswer,
    marginTopOptionRows,
    heightNonSignSection: marginTopUserAnswer + answerHeight + marginTopOptionRows + getOptionsHeight(task),
  };
}

function planSpelling(task: App.Task_Spell): TaskPlan {
  const { marginTopUserAnswerCW, spellAnswerSection, spellLayoutSizing } = taskLayoutParams.SPELL_FROM_VIDEO;
  const keyHeight = cw(spellKeyParams.heightCW);
  const rowCount = getSpellKeyRows(task).length;
  const marginTopUserAnswer = cw(marginTopUserAnswerCW);
  const marginTopOptionRows = cw(
    rowCount === 1
      ? spellLayoutSizing.marginTopKeyboardCW_oneRow
      : spellLayoutSizing.marginTopKeyboardCW_multiRow,
  );
  const answerHeight =
    fs(spellLayoutSizing.answerHeaderSpacerHeightFS) +
    cw(spellLayoutSizing.marginTopSpellAnswerSectionCW) +
    keyHeight +
    cw(spellAnswerSection.answerElement.underline.heightCW) +
    cw(spellLayoutSizing.answerSlotExtraHeightCW);
  const keyboardHeight =
    rowCount * keyHeight + Math.max(0, rowCount - 1) * cw(spellLayoutSizing.keyboardRowGapCW);
  return {
    marginTopUserAnswer,
    marginTopOptionRows,
    heightNonSignSection: marginTopUserAnswer + answerHeight + marginTopOptionRows + keyboardHeight,
  };
}

function planMultiMatch(task: App.Task_MultiMatch): TaskPlan {
  const params = taskLayoutParams.MULTI_MATCH_SIGNS_WITH_TRANSLATIONS;
  const rowCount = task.getVideoOptions().length;
  return {
    heightNonSignSection:
      rowCount * layOutMatchBoard(task).rowHeightNum +
      Math.max(0, rowCount - 1) * cw(params.gapBetweenRowsCW) +
      cw(params.optionsSectionMarginTopCW) +
      cw(params.videoSectionMarginBottomCW) +
      cw(params.bottomScreenWhitespaceCW),
  };
}
