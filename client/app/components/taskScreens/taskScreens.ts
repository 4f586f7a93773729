import type { ComponentType } from 'react';
import { registerTaskScreens, type TaskType } from '@/state/tasks/taskTypes';
import { SeeCustomQuestionPick1TextOption, SeeCustomQuestionPickTextOptions } from './CustomQuestionScreens';
import { FillInGlossHole } from './FillInGlossHole';
import { MultiMatchSignsWithTranslations } from './matchBoard/MultiMatchSignsWithTranslations';
import { SeeOttelQuestionPick1TextOption } from './SeeOttelQuestionPick1TextOption';
import { SeeSignSentenceSpecifySignSequence } from './SeeSignSentenceSpecifySignSequence';
import { SeeSignSentenceWriteTranslationWithWordButtons } from './SeeSignSentenceWriteTranslationWithWordButtons';
import { SeeTranslationAnswerYesOrNo } from './SeeTranslationAnswerYesOrNo';
import {
  SeeImagePickFrom2SignOptions,
  ShownSignPicksFrom2ImageOptions,
  ShownTranslationPicksFrom2SignOptions,
  ShownTranslationPicksFrom4SignOptions,
} from './SignPickScreens';
import { SpellFromVideo } from './SpellFromVideo';
import { ShownSignPicksFrom4TextOptions, ShownSignPicksFromManyTextOptions } from './TextPickScreens';

/** The screen of each task type. It renders `gState.activeTask`. */
export const taskScreens: Record<TaskType, ComponentType> = {
  FILL_IN_GLOSS_HOLE: FillInGlossHole,
  MULTI_MATCH_SIGNS_WITH_TRANSLATIONS: MultiMatchSignsWithTranslations,
  SEE_SIGN_PICK_FROM_2_IMAGE_OPTIONS: ShownSignPicksFrom2ImageOptions,
  SEE_IMAGE_PICK_FROM_2_SIGN_OPTIONS: SeeImagePickFrom2SignOptions,
  SEE_OTTEL_QUESTION_PICK_1_TEXT_OPTION: SeeOttelQuestionPick1TextOption,
  SEE_CUSTOM_QUESTION_PICK_1_TEXT_OPTION: SeeCustomQuestionPick1TextOption,
  SEE_CUSTOM_QUESTION_PICK_TEXT_OPTIONS: SeeCustomQuestionPickTextOptions,
  SEE_SIGN_PICK_FROM_4_TEXT_TRANSLATIONS: ShownSignPicksFrom4TextOptions,
  SEE_SIGN_PICK_FROM_MANY_TEXT_TRANSLATIONS: ShownSignPicksFromManyTextOptions,
  SEE_SIGN_SENTENCE_SPECIFY_SIGN_SEQUENCE: SeeSignSentenceSpecifySignSequence,
  SEE_SIGN_SENTENCE_WRITE_TRANSLATION_WITH_WORD_BUTTONS: SeeSignSentenceWriteTranslationWithWordButtons,
  SEE_TRANSLATION_ANSWER_YES_OR_NO: SeeTranslationAnswerYesOrNo,
  SEE_TRANSLATION_PICK_FROM_2_SIGN_OPTIONS: ShownTranslationPicksFrom2SignOptions,
  SEE_TRANSLATION_PICK_FROM_4_SIGN_OPTIONS: ShownTranslationPicksFrom4SignOptions,
  SPELL_FROM_VIDEO: SpellFromVideo,
};

registerTaskScreens(taskScreens);
