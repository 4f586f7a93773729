/** Speed of the bots, and probabilities of unnecessary presses. Tests make the bots faster. */
export const autoplayParams = {
  /** Pause between two presses. */
  stepMs: 400,
  /** Pause after the screen has changed. */
  settleMs: 500,
  /** Added to the pause each time that the screen hasn't changed, up to the maximum. */
  backoffStepMs: 300,
  backoffMaxMs: 3000,
  grandTourStepGapMs: 2000,
  matchClickableRetryMs: 700,
  /** Time without anything to do after which a bot counts as stuck. */
  patienceMs: 60_000,
  /** Maximum pause after a typed character. */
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
