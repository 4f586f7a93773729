/** The bar under the lesson area, with the banner that shows the result of an answer. */
export const bottomBarParams = {
  /** Height during a task: space for the banner plus the button section. */
  heightBottomBarSectionCW: 150,
  /** The band that holds the button. */
  heightButtonSectionCW: 76,
  gapAboveButtonCW: 12,
  /** Fraction of the button section's free height above the button. */
  buttonVerticalDistribution: 0.3,
  backgroundColorButtonSection: 'transparent',
  shouldMatchBackgroundColorButtonSectionToAnsweredBanner: true,
  borderTopWidthButtonSectionCW: 0,
  borderTopColorButtonSection: '#E5E5E5',
  gapBetweenAnsweredBannerAndButtonSectionCW: 0,
  bannerPaddingVerticalCW: 16,
  fontSizeUpperTextFS: 14,
  fontSizeLowerTextFS: 13,
  sizeIconFeedbackCW: 20,
  marginRightIconCW: 8,
  sizeIconActionCW: 21,
  marginTopCorrectAnswerCW: 4,
};

/** Heights of the bar with "Continue", when no task is open. */
export const continueBarHeights = {
  heightOuterContinueCW: 76,
  heightOuterContinueConversationLessonCW: 88,
  heightOuterContinueInfoScreenCW: 98,
};
