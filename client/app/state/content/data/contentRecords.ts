/**
 * The form of the course's tables, as they ship with the app, lie in the device's store and come from the server.
 * Empty values (missing, null, false, 0, "") count as absent; an empty list or map does not.
 */
export interface ContentData {
  /** Version stamp in epoch milliseconds. At start-up the copy with the greater one is used. */
  msUpdate: number;
  msUpdateServer?: number;
  lessons: Record<LessonId, LessonRecord>;
  /** Signs, phrases and signed sentences. */
  LUs: Record<LuId, LuRecord>;
  /** In course order. */
  modules: Record<ModuleId, ModuleRecord>;
  /** Language units without a sign of their own. */
  nonSignLUs?: Record<LuId, LuRecord> | null;
  sourceVidCategories?: SourceVidCategories | null;
  collections?: Record<string, CollectionRecord> | null;
  tasksAndInfoScreens: TaskMaterialTable;
  /** From retired ids to those that replaced them. */
  oldLuIds?: Record<LuId, LuId> | null;
  videoIdSizings?: Record<VideoId | '(default)' | string, FramingRecord> | null;
  glossAlts?: GlossToken[][] | null;
  /** Groups of signs that mean nearly the same. */
  alike?: GlossToken[][] | null;
  /** Only in a copy from the server, as are the next two. */
  signLanguage?: string;
  lessonTitles?: Record<LessonId, TextsByLanguage>;
  moduleTitles?: Record<ModuleId, TextsByLanguage>;
}

/** Mostly the English text of the sign, with its punctuation. Never ends with "]". */
export type LuId = string;
/** Name of a recording and a time in it: "ABC_0123[1m5s]", "ABC_0123[7.5s]". Always ends with "]". */
export type VideoId = string;
/** The name of the recording: what stands before the "[" of a video id. */
export type SourceId = string;
export type LessonId = string;
export type ModuleId = string;
/** A sign as it is written in a gloss: "ME", "THANK YOU", "M-I-A". */
export type GlossToken = string;
/** Keys are the values of `settings.language`. */
export type TextsByLanguage = Record<string, string>;

// Language units

export type UseTag = 'Make primary' | "Don't make primary" | "Don't use" | 'Exclude from dictionary+tasks';

/** One gloss for all videos of the unit, or one for each of its video ids. */
export type GlossRecord = string | Record<VideoId, string>;

/** Without `translation` and `translations`, the id is the translation. A record has at most one of the two. */
export interface LuRecord {
  /** Written when the table is loaded: the key. */
  id?: LuId;
  translation?: string;
  /** The first is shown, all are accepted as answers. */
  translations?: string[];
  alsoDeemedCorrect?: string | string[];
  /** In lower case. The dictionary finds it by them too. */
  otherWords?: string[];
  translationNorwegianNN?: string | string[];
  translationUkrainian?: string | string[];
  translationRussian?: string | string[];

  /** A record has at most one of `videoId` and `videoIds`. */
  videoId?: VideoId;
  /** The first is shown, the others are further recordings of the same. */
  videoIds?: VideoId[];
  /** Videos of the unit whose files are missing. */
  missingVideos?: VideoId | VideoId[];
  variants?: VideoId[];
  /** Played in place of the stored video. */
  videoSource?: unknown;
  /** Where the signer stands, as a fraction of the video's width. 0.5 when absent. */
  xAxisCenterFraction?: number;

  gloss?: GlossRecord;
  glossNorwegianNN?: GlossRecord;
  glossUkrainian?: GlossRecord;
  glossRussian?: GlossRecord;
  /** For the words of a sentence's gloss, the units that teach them. */
  glossLUs?: Record<GlossToken, LuId> | null;
  /** The buttons from which the gloss is put together, where they differ from the gloss words. */
  glossButtonTexts?: string[];
  /** Makes one button of every word of the gloss. */
  addGlossButtons?: boolean;
  glossTags?: string | string[];
  /** The signs of the sentence in order. Empty places are skipped. */
  signSequence?: (LuId | null)[];
  signSequenceIds?: LuId[];
  doNotUseForSpecifySignSequenceTask?: boolean;

  /** Says so in place of the rule that looks at translation and gloss. */
  isWord?: boolean;
  isSentence?: boolean;
  isNumber?: boolean;
  /** A letter of the manual alphabet. */
  isLetter?: boolean;
  isFingerspelled?: boolean;
  isNonSignLu?: boolean;

  useTag?: UseTag;
  /** Even when it is empty, it replaces `useTag`: the tag of the unit's first video counts. */
  useTagByVideoId?: Record<VideoId, UseTag>;
  /** Task types for which the unit is never chosen; "Captions": no caption under its sign. */
  avoid?: string | string[];
  /** Units of the same group are offered as wrong pictures. */
  imageTaskGroup?: string | string[];
  imageTaskGroups?: string | string[];
  matchTaskGroup?: string | string[];
  matchTaskGroups?: string | string[];
  /** Names the picture of what the unit means. */
  conceptId?: string;
  illustrationColor?: string;
  illustrationReplacementText?: string;
  /** Never offered as a wrong answer outside the lesson that teaches it. */
  sensitive?: boolean;
  /** A unit whose translation is clearly another. */
  easyAlternative?: LuId;
  signLanguage?: string;

  // Kept with the unit, read by nothing
  type?: string;
  capitalizeFirstLetter?: boolean;
  canZoomInOnUpperBody?: boolean;
  heightToWidthRatioOfVideo?: number;
  urlOfImageRepresentingMeaning?: string;
  specifySignSequenceAlternatives?: unknown;
  alternativeSequences?: unknown;
}

// Modules and lessons

/** A module as the course's author writes it. */
export interface ModuleListRecord {
  title: string;
  versionTag?: string;
  versionTags?: string[];
  /** A name of the table of collection icons. */
  icon?: string;
  /** The records of the lesson tables themselves, in order. */
  lessons: LessonRecord[];
  /** Written when the list is loaded. */
  mustAuthenticate?: boolean;
}

/** A module as the course is built from it. */
export interface ModuleRecord extends Omit<ModuleListRecord, 'lessons'> {
  id: ModuleId;
  lessonIds: LessonId[];
  lessons?: LessonRecord[];
  mustAuthenticate: boolean;
}

export type LessonType = 'NORMAL_LESSON' | 'CONVERSATION_LESSON' | 'STATIC_LESSON' | 'CHAT_LESSON';

interface CommonLessonFields {
  /** Written when the table is loaded: the key. Learners' histories are kept under it, so it never changes. */
  id?: LessonId;
  title?: string;
  subTitle?: string;
  oldId?: LessonId;
  devOnly?: boolean;
  notAvailable?: boolean;
  notAvailableWeb?: boolean;
  versionTag?: string;
  versionTags?: string[];
  versionHash?: string;
  isForOnboarding?: boolean;
  showLoginPrompt?: boolean;
  lessonTopic?: string;
  videoIdsToPrioritize?: VideoId[];
  extraPreloads?: VideoId[];
  comments?: Record<string, string>;
  lessonErrorArr?: unknown[];
  /** Handcrafted tasks that are added to a normal lesson. */
  staticTaskParamArr?: (StaticTaskParams | StaticTaskParams[])[];
  infoScreenParamArr?: InfoScreenRecord[];
  /** Written when the course is built. */
  module?: App.Module;
}

/** The tile's icon: sparkle, cycle, abc, weight or trophy. */
export type NormalLessonTag = 'normal' | 'repetition' | 'alphabet' | 'practice' | 'unit';

/** The unit that is taught, followed by its fragments: phrases and sentences that use it. */
export type LuRow = LuId | LuId[];

export interface NormalLessonRecord extends CommonLessonFields {
  lessonType?: 'NORMAL_LESSON';
  type?: NormalLessonTag;
  /** The course builder replaces the rows by the units that are taught. */
  luIds: LuRow[];
  /** Tasks only, nothing is taught. */
  isRepLesson?: boolean;
  newAlgo?: boolean;
  /** Taught units that are not shown first but asked at once. */
  dontInstruct?: LuId[];
  /** Written when the table is loaded: the lesson's entry of the task material. */
  handcraftedStuff?: LessonMaterial;
  /** Written when the course is built, as is the next. */
  fragmentsByLuId?: Record<LuId, App.LanguageUnit[]>;
  luArr?: App.LanguageUnit[];
}

export interface ConversationLessonRecord extends CommonLessonFields {
  lessonType?: 'CONVERSATION_LESSON';
  /** Names the video of the whole conversation. */
  fullConvoId?: VideoId;
  convoFlow: ConversationStepRecord[];
}

export interface StaticLessonRecord extends CommonLessonFields {
  lessonType?: 'STATIC_LESSON';
  staticFlow: StaticStepRecord[];
}

/** At least one of the three flows is there. */
export interface ChatLessonRecord extends CommonLessonFields {
  lessonType?: 'CHAT_LESSON';
  /** For every platform without a flow of its own. The course builder puts the chosen flow here. */
  chatFlow?: ChatStepRecord[];
  chatFlow_Web?: ChatStepRecord[];
  chatFlow_Native?: ChatStepRecord[];
}

export type LessonRecord =
  NormalLessonRecord | ConversationLessonRecord | StaticLessonRecord | ChatLessonRecord;

/** The learner or the other one. */
export type Speaker = 'USER' | 'OTHER_PERSON';

/**
 * One turn of a signed dialogue. It has at most one exercise: `task` goes before `textOptions`, then `glossHole`, then
 * `signSequence`.
 */
export interface ConversationStepRecord {
  who: Speaker;
  /** Must be a video of a unit, which then is what the turn says. */
  videoId?: VideoId;
  /** What the turn says where `videoId` is absent. */
  lu?: LuId;
  luId?: LuId;
  videoIds?: VideoId[];
  /** What the learner can choose from. */
  luOptions?: LuId[];
  luIdsOfOptions?: LuId[];
  idOfLuThatMustBeShownFirst?: LuId;
  /** The sentence's gloss with the hole's alternatives in brackets, the right one first: "[YOU|ME|HE] NAME WHAT". */
  glossHole?: string;
  /** Wrong buttons for putting the sentence's signs in order. */
  signSequence?: GlossToken[];
  /** Wrong meanings of the sentence. */
  textOptions?: string[];
  textOption?: string | string[];
  task?: StaticTaskParams;
}

export type ChatAvatar = 'Ottel' | 'Ottel happy' | 'Ottel sad' | 'Nila' | 'Nila happy' | 'Nila sad';

export interface ChatStepRecord {
  /** The step's place in the flow, counted from 1, unless it is given. */
  id?: number;
  who: Speaker;
  text?: string;
  /** A sign under the bubble. Needs one of the caption fields. */
  lu?: LuId;
  videoId?: VideoId;
  showCaption?: boolean;
  showCaptions?: boolean;
  captionsAreInGloss?: boolean;
  gloss?: string;
  options?: ChatOptionRecord[];
  /** How many places further the chat goes on. null ends it; absent means the next step. */
  jumpsAhead?: number | null;
  leadsTo?: number | null;
  openPage?: string;
  onlyOn?: string;
  avatar?: ChatAvatar;
  illustrationId?: string;
}

/** Has a text, a sign or `opensShare`, and a target. */
export interface ChatOptionRecord {
  text?: string;
  luId?: LuId;
  /** How many steps after the one that holds the option. null ends the chat. */
  jumpsAhead?: number | null;
  leadsTo?: number | null;
  pageToOpen?: string;
  opensShare?: boolean;
  opensRating?: boolean;
  addShareIcon?: boolean;
  isCorrect?: boolean;
  isWrong?: boolean;
}

export interface InstructionStepRecord {
  typeOfThing: 'INSTRUCTION';
  lu: LuId;
}
export type TaskStepRecord = StaticTaskParams & { typeOfThing?: 'TASK' };
export type InfoScreenStepRecord = InfoScreenRecord & { typeOfThing: 'LESSON_INFO_SCREEN' };
export type StaticStepRecord = TaskStepRecord | InstructionStepRecord | InfoScreenStepRecord;

// Info screens

/** How much of a video may be cut or must stay visible, in percent. */
export interface SizingEntry {
  offTop?: number | null;
  offBottom?: number | null;
  width?: number | null;
  leftSkew?: number | null;
}

/** One value for all signs, or one for each by its place. */
export type PerSign<Value> = Value | Value[] | Record<string, Value>;

/** A short explanation with one or two signs. Needs an id or a headline, and paragraphs. */
export interface InfoScreenRecord {
  typeOfThing?: 'LESSON_INFO_SCREEN';
  /** Unique in the whole course: that the learner has read it is remembered under this id. */
  id?: string;
  headlineText?: string;
  title?: string;
  /** Words between two "*" are bold. */
  textParagraphs?: string[];
  textParagraph?: string;
  signsToShow?: LuId | LuId[];
  signToShow?: LuId | LuId[];
  /** Go before the signs. */
  videoIdsToShow?: VideoId | VideoId[];
  videoIdToShow?: VideoId | VideoId[];
  caption?: string;
  captions?: string | string[];
  showCaptions?: boolean;
  captionsAreInGloss?: boolean;
  dontAutoplay?: boolean;
  /** 1 is normal speed. A pair is for the first and the second sign. */
  videoSpeedMax?: number | number[];
  /** Scales the height that is left for the signs. */
  signHlSf?: number;
  /** One for each sign. */
  videoSizings?: SizingEntry[] | Record<string, SizingEntry>;
  offTop?: PerSign<number>;
  offBottom?: PerSign<number>;
  width?: PerSign<number>;
  leftSkew?: PerSign<number>;
  addTo?: LessonId;
  luIdToShowAfter?: LuId;
  videoIdToShowAfter?: VideoId;
  showOnLessonStart?: unknown;
  videoSF?: number | number[];
  videoMarginTopFactor?: number | number[];
  videoMarginLeftFactor?: number | number[];
}

// Handcrafted tasks

/** One handcrafted task. In lists of units, a text that ends with "]" is a video id. */
export interface StaticTaskParams {
  taskType: App.TaskType;
  typeOfThing?: string;
  /** A matching session; takes the run parameters at the end of this list. */
  subType?: string;
  mainLu?: LuId;
  mainVideoId?: VideoId;
  signLu?: LuId;
  /** The unit whose translation a yes-or-no question names. */
  luOfText?: LuId;
  lu1?: LuId;
  lu2?: LuId;
  /** The signs to match. */
  LUs?: (LuId | null)[];
  videoIds?: (VideoId | null)[];
  VideoIds?: (VideoId | null)[];
  /** Contains `mainLu`. */
  options?: (LuId | VideoId | null)[];
  textOptions?: string[];
  optionRows?: (LuId | VideoId)[][];
  textOptionRows?: string[][];
  /** The sentence's gloss with "[]" at the hole. */
  glossTextWithHole?: string;
  correctOption?: string;
  customHeader?: string;
  customHeaderItalian?: string;
  customHeaderEnglish?: string;
  /** Exactly one of the option texts, or the list of all that are right where several can be picked. */
  customQuestionAnswer?: string | string[];
  customQuestionAnswerEnglish?: string;
  textOptionRowsEnglish?: string[][];
  showCaptions?: boolean;
  showMainLuCaptions?: boolean;
  showMainLuCaptionsOnSubmit?: boolean;
  showOptionCaptions?: boolean;
  showOptionCaptionsOnSubmit?: boolean;
  mainLuCaptionsInGloss?: boolean;
  optionCaptionsInGloss?: boolean;
  replaceIllustrationWithText?: unknown;
  /** The spelled text with "*" at each letter to fill in. */
  holesString?: string;
  correctAnswer?: string;
  /** Letters that the keyboard offers beside those of the answer. */
  keyStrings?: string;
  preHoleString?: string;
  dontAutoplay?: boolean;
  playOnce?: boolean;
  extraParams?: Record<string, unknown>;

  length?: number;
  defaultRowCount?: number;
  replaceEveryN?: number;
  showPercentage?: boolean;
  decideProgressBar?: unknown;
  noProgressBar?: boolean;
  showCounter?: boolean;
  seconds?: number;
  msWaitFinishedScreen?: number;
  maxLinesForTextOption?: number;
  minPoolAfterLineFilter?: number;
}

/** A question as the author writes it: `mainLu` and `taskType` come from where it stands. */
export type QuestionRecord = Omit<StaticTaskParams, 'taskType'> & { taskType?: App.TaskType };

/**
 * What handcrafted tasks of a unit are made of. Tasks come in the order of the keys. A value is one thing or a list of
 * them, one task for each, unless the comment says otherwise.
 */
export interface LuMaterial extends Partial<Record<App.TaskType, QuestionRecord | QuestionRecord[]>> {
  /** Which of two signs has this translation? The wrong sign. */
  pickFrom2Signs?: LuId | LuId[];
  /** The wrong signs of one task. */
  pickFrom4Signs?: LuId[];
  /** Which of two pictures shows this sign? The wrong picture's unit. */
  pickFrom2Images?: LuId | LuId[];
  seeImagePickFrom2Signs?: LuId | LuId[];
  /** Wrong translations of one task. */
  textOption?: string | string[];
  /** Wrong translations of one more task. */
  textOptions?: string[];
  /** The gloss with the alternatives in brackets, the right one first: "ME [LIKE|WANT|HAVE] COFFEE". */
  glossHole?: string | string[];
  /** Wrong buttons of one task in which the signs are put in order. */
  signSequence?: GlossToken[];
  /** Letters for the keyboard: "ABC", "ABC | hard", or with a pattern of holes "*-A-* | BCD". */
  spell?: string | string[];
  /** "LETTERS", "ALPHABET", or the rows of one task, with the unit itself among them. */
  manyAlternatives?: 'LETTERS' | 'ALPHABET' | LuId[][];
  match?: LuId | LuId[];
  /** The unit whose translation is asked for; the unit itself makes "yes" right. */
  yesOrNo?: LuId | LuId[];
  /** Wrong texts for the question that follows the teaching of the unit. */
  instructOption?: string | string[];
  instructOptions?: string[];
  /** Takes the place of the unit's other tasks. */
  replacementTask?: Partial<Record<App.TaskType, QuestionRecord>>;
  infoScreen?: InfoScreenRecord | InfoScreenRecord[];
  infoScreens?: InfoScreenRecord | InfoScreenRecord[];
}

export type LessonMaterial = Record<LuId, LuMaterial>;
export type TaskMaterialTable = Record<LessonId, LessonMaterial>;

// Small tables

/** How a sign video is cut, in percent: `a` top, `b` bottom, `c` visible width, `d` shift to the right. 0 is a value. */
export interface FramingRecord {
  a?: number;
  b?: number;
  c?: number;
  d?: number;
}

/** Signers in one look, and the recordings that show them. Signs of one look are offered together. */
export type SourceVidCategories = Record<string, SourceId[]>;

/** A sign collection that comes with the app. */
export interface CollectionRecord {
  title: string;
  icon: string;
  lus: LuId[];
  /** In place of `lus`. */
  luIdArr?: LuId[];
  related?: string[];
  dateFeatured?: { from: string; to: string };
}

/** Everything that is made of the course's source. `joinContentTables` makes the content index of it. */
export interface ContentTables {
  /** In course order. */
  modules: Record<ModuleId, ModuleTableRecord>;
  LUs: Record<LuId, LuRecord>;
  nonSignLUs: Record<LuId, LuRecord>;
  collections: Record<string, CollectionRecord>;
  /** From the texts that signs and sentences had before to those that they have now. */
  oldLuIds: Record<LuId, LuId>;
  sourceVidCategories: SourceVidCategories;
  videoIdSizings: Record<string, FramingRecord>;
  glossAlts: GlossToken[][];
  alike: GlossToken[][];
  normalLessons: Record<LessonId, NormalLessonRecord>;
  conversationLessons: Record<LessonId, ConversationLessonRecord>;
  staticLessons: Record<LessonId, StaticLessonRecord>;
  chatLessons: Record<LessonId, ChatLessonRecord>;
  /** Every normal lesson has an entry here or in the next table, which wins. */
  generatedTaskMaterial: TaskMaterialTable;
  handcraftedTaskOverrides: TaskMaterialTable;
  /** Questions on Deaf culture and on the language. Added to the material unit by unit, as are the next two. */
  ottelQuestionTasks: TaskMaterialTable;
  /** Questions on what a sign or sentence says. */
  customQuestionTasks: TaskMaterialTable;
  lessonInfoScreenRecords: TaskMaterialTable;
}

/** A module with the ids of its lessons in order. */
export type ModuleTableRecord = Omit<ModuleListRecord, 'lessons' | 'mustAuthenticate'> & {
  lessons: LessonId[];
};
