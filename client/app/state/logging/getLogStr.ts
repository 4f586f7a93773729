import { getHowLongStr } from '@/state/time/time';

/** Any record. Its fields can be missing. */
// biome-ignore lint/suspicious/noExplicitAny: every kind of record is written here, field by field
type AnyRecord = Record<string, any>;

const taskTypeLogStrNames: Record<string, string> = {
  FILL_IN_GLOSS_HOLE: 'GH',
  SEE_SIGN_PICK_FROM_2_IMAGE_OPTIONS: '2I',
  SEE_IMAGE_PICK_FROM_2_SIGN_OPTIONS: 'I_2S',
  SEE_OTTEL_QUESTION_PICK_1_TEXT_OPTION: '1OTL',
  SEE_CUSTOM_QUESTION_PICK_1_TEXT_OPTION: '1TO',
  SEE_CUSTOM_QUESTION_PICK_TEXT_OPTIONS: 'CQ',
  SEE_SIGN_PICK_FROM_4_TEXT_TRANSLATIONS: '4TT',
  SEE_SIGN_PICK_FROM_MANY_TEXT_TRANSLATIONS: 'MTT',
  SEE_SIGN_SENTENCE_SPECIFY_SIGN_SEQUENCE: 'SS',
  SEE_SIGN_SENTENCE_WRITE_TRANSLATION_WITH_WORD_BUTTONS: 'WTWB',
  SEE_TRANSLATION_ANSWER_YES_OR_NO: 'YN',
  SEE_TRANSLATION_PICK_FROM_2_SIGN_OPTIONS: '2S',
  SEE_TRANSLATION_PICK_FROM_4_SIGN_OPTIONS: '4S',
  SPELL_FROM_VIDEO: 'SFV',
};

export function getTaskTypeLogStrName(taskType?: string | null): string {
  if (!taskType) return '!TT';
  return taskTypeLogStrNames[taskType] ?? taskType;
}

/** Returns any value as one short line. Of long lists and records, shows the first two and last two members. */
export function getLogStr(value: unknown, showAll = false): string {
  if (typeof value === 'string') return value;
  if (typeof value === 'number' || typeof value === 'boolean') return String(value);
  if (typeof value !== 'object' || value === null) return '';
  if (Array.isArray(value) || value instanceof Set) return getListStr([...value]);
  if (value instanceof Date) return value.toISOString();
  const record = value as AnyRecord;
  if (!record.objectType) return getRecordStr(record, showAll);
  return writersByObjectType[record.objectType]?.(record, showAll) ?? '';
}

function getListStr(list: unknown[]): string {
  return `[${cutMiddle(list.map((member) => () => getLogStr(member))).join(' ')}]`;
}

function getRecordStr(record: AnyRecord, showAll: boolean): string {
  const fields = Object.entries(record);
  const isShort = showAll || fields.length <= 4;
  const separator = isShort ? ':' : ': ';
  const writers = fields.map(
    ([name, value]) =>
      () =>
        `${name}${separator}${getLogStr(value)}`,
  );
  const parts = isShort ? writers.map((write) => write()) : cutMiddle(writers);
  return `{${parts.join(' ')}}`;
}

/** Calls only the writers of the first two and last two members. */
function cutMiddle(writers: (() => string)[]): string[] {
  if (writers.length <= 4) return writers.map((write) => write());
  const [first, second] = writers;
  const [beforeLast, last] = writers.slice(-2);
  return [first!(), second!(), `(${writers.length - 4}-more..)`, beforeLast!(), last!()];
}

type Part = string | false | null | undefined | 0;

function braces(parts: Part[]): string {
  return `{${parts.filter((part) => part).join(' ')}}`;
}

/** Returns the label with its value, or null without a value. */
function labelled(label: string, value: unknown): Part {
  return value ? `${label}${value}` : null;
}

function age(label: string, time: unknown): Part {
  return time ? `${label} ${getHowLongStr(time)}` : null;
}

function listOf(label: string, value: unknown): Part {
  return value ? `${label}${getLogStr(value)}` : null;
}

const layerLetter = (hasLayer: unknown, isEmpty: unknown) => (hasLayer ? (isEmpty ? 'h' : 'v') : '-');

const writersByObjectType: Record<string, (record: AnyRecord, showAll: boolean) => string> = {
  Lesson: ({ id }) => `Lsn<${id}>`,
  LessonHistory: (history) =>
    `LH<${history.lessonId}>${braces([
      listOf('chtStpCpltns ', history.chatStepCompletions),
      listOf('lsnInfScrnCpltns ', history.lessonInfoScreenCompletions),
      listOf('tskRspAndInstCpltns ', history.taskResponsesAndInstructionCompletions),
      typeof history.progressPercentage === 'number' &&
        `pp ${Math.round(history.progressPercentage * 100) / 100}`,
      listOf('cnvStps ', history.conversationSteps),
      age('ltCmpltd', history.lastTimeCompleted),
      age('ltEntrd', history.lastTimeEntered),
      history.isRedoHistoryObject && 'isRedo',
    ])}`,
  FlowScreen: ({ type }) => `FlS<${type}>`,
  LanguageUnitHistory: ({ luId, languageUnitId }) => `LUH<${luId || languageUnitId}>`,
  LanguageUnit: ({ id }) => `LU<${id}>`,
  ChatStepOption: (option) =>
    `ChStO<${[option.luId, option.text && `"${option.text}"`].filter(Boolean).join(' ')}>${braces([
      `→${option.idOfChatStepThisLeadsTo ?? ''}`,
      labelled('opn:', option.pageToOpen),
      option.addShareIcon && 'aSI',
      option.opensShare && 'opnShr',
      option.opensRating && 'opnR',
      option.isCorrect && 'crct',
      option.isWrong && 'wrng',
    ])}`,
  ChatStep: (step) =>
    `ChS<${step.id}>${braces([
      step.luId,
      step.videoId,
      step.text && `"${step.text}"`,
      step.illustrationId,
      labelled('opn:', step.openPage),
      step.leadsTo !== undefined && `→${step.leadsTo ?? ''}`,
      listOf('', step.options),
    ])}`,
  Collection: ({ id }) => `Cn<${id}>`,
  ConversationStep: (step) =>
    `CoS<${step.lu?.id ?? `lu-id ${step.luId}`}>${braces([
      step.isSaidByUser && 'usr',
      step.isSaidByOtherPerson && 'oth',
      listOf('', step.luOptions),
      labelled('frst-', step.idOfLuThatMustBeShownFirst),
      step.videoId,
      listOf('', step.videoIds),
      labelled('iIF-', step.indexInFlow),
      step.whenUserSawSign && `wUSS-${getHowLongStr(step.whenUserSawSign)}`,
      listOf('tRsp-', step.taskResponse),
      labelled('lUCO-', step.luIdOfChosenOption),
      step.userHasPressedContinueButton && 'uHPCB',
    ])}`,
  FlashCardResponse: ({ selfRating }) => `FCR<${selfRating}>{)`,
  InstructionCompletion: ({ languageUnitId }) => `IC<${languageUnitId}>`,
  LessonInfoScreen: ({ id }) => `LIS<${id}>`,
  LessonInfoScreenCompletion: ({ lessonInfoScreenId }) => `LISC<(>${lessonInfoScreenId}>`,
  Module: ({ id }) => `Md<${id}>`,
  TaskResponse: ({ taskType, mainLuId, answerWasCorrect }) => {
    const head = taskType ? `<${getTaskTypeLogStrName(taskType)}${mainLuId ? `◇${mainLuId}` : ''}>` : '';
    return `TR${head}${braces([answerWasCorrect === true && '✅', answerWasCorrect === false && '❌'])}`;
  },
  SignState: (state, showAll) =>
    `SgnSt<${state.videoId || state.lu?.id}>${braces([
      state.playOnce && 'pl1',
      state.hasClickedToPlay && 'hsClPl',
      state.shouldAutoplay && 'shAPl',
      labelled('⟳-', state.numberOfReplays),
      state.hasNotifiedOfStart && 'ntfidStrt',
      state.isUnmounted && 'unmntd',
      labelled('plyAttmts-', state.numberOfPlaysAttempts),
      state.isPaused && 'psed',
      state.wasLoadedOnFirstAttempt && 'lded1st',
      state.playSlowDueToInit && 'slwInit',
      labelled('vsSpd-', state.videoSpeedMax),
      labelled('last-RgstrdTm-', state.lastRegisteredTime),
      state.msLastOnEnded && `msLstEndd-${getHowLongStr(state.msLastOnEnded)}`,
      `imgF-${layerLetter(state.hasFrontImageLayer, state.frontImageLayerIsEmpty)}`,
      `imgB-${layerLetter(state.hasBackImageLayer, state.backImageLayerIsEmpty)}`,
      state.getVideoSourceDescription(showAll),
    ])}`,
  TaskOption: (option) => {
    const marks = [option.isSelected && '🔘 ', option.isCorrectAnswer() && '✅ '].filter(Boolean);
    return `TO<${option.lu?.id ?? option.str}>{${marks.join('')}}`;
  },
  Task: (task, showAll) => {
    const { lu1, lu2, signLu, extraParams } = task;
    const mainLu = task.getMainLu?.() ?? task.mainLu;
    const extras = Object.entries(extraParams ?? {}).map(([name, value]) => `${name}:${value}`);
    return `Tsk-${getTaskTypeLogStrName(task.taskType)}<${mainLu?.id ?? ''}>${braces([
      task.hasBeenSubmitted && 'sbmtd',
      lu1 && `lu1:${lu1.id}`,
      lu2 && `lu2:${lu2.id}`,
      signLu && signLu !== mainLu && `sLu:${signLu.id}`,
      labelled('gTWHL:', task.glossTextWithHole),
      listOf('cOpt:', task.correctOption),
      showAll && task.optionRows && `optRows:${getOptionRowsStr(task.optionRows)}`,
      extras.length > 0 && `xPrms:${extras.join('|')}`,
    ])}`;
  },
};

function getOptionRowsStr(rows: unknown[][]): string {
  return rows.map((row) => `[${row.map((option) => getLogStr(option)).join('|')}]`).join('');
}

globalThis.getLogStr = getLogStr;
