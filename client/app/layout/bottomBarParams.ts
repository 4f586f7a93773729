/** The bar under the learn content, with the banner that says whether an answer was right. */
export const bottomBarParams = {
  /** While a task is on screen: room for the banner, and the button section. */
  heightBottomBarSectionCW: 150,
  /** The band that holds the button. */
  heightButtonSectionCW: 76,
  gapAboveButtonCW: 12,
  /** Share of the button section's free height above the button. */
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

/** Heights of the bar while there is no task but something to continue from. */
export const continueBarHeights = {
  heightOuterContinueCW: 76,
  heightOuterContinueConversationLessonCW: 88,
  heightOuterContinueInfoScreenCW: 98,
};
