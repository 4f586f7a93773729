/** How fast the bots press, and how often they do something for fun. Tests make them faster. */
export const autoplayParams = {
  /** Between two presses. */
  stepMs: 400,
  /** Pause after the screen has changed. */
  settleMs: 500,
  /** A screen that stays the same is looked at less and less often. */
  backoffStepMs: 300,
  backoffMaxMs: 3000,
  grandTourStepGapMs: 2000,
  matchClickableRetryMs: 700,
  /** A bot that finds nothing to do on a page for so long counts as stuck. */
  patienceMs: 60_000,
  /** The longest pause after a typed character, and the one after a filled form. */
  characterMs: 500,
  formMs: 1000,
  flashcardAnswerMs: 600,
  flashcardRatingMs: 2000,
  // Override the settings of the same names
  timeBeforeSignSeen: 30,
  timeWaitChatLessons: 30,
  timeToFadeIn: 30,
  probWrongAnswer: 0.05,
  probFlagIconClick: 0.03,
  probSpeedClick: 0.03,
  probRepeatLesson: 0.05,
  probHowStreaksWork: 0.5,
  probBrowseSearch: 0.15,
  probBrowseSearchUseLU: 0.75,
};

export const getIfDrawn = (probability: number) => Math.random() < probability;
