import type { AssetId } from '@/assets/assets';
import { palette } from '@/layout/palette';

/** Layout of the course map. Developer tools change it at runtime, so don't copy its values. */
export const homePageLayoutParams = {
  /** Makes pictures grey beside lessons that the learner has not reached. */
  turnIllustrationsGrey: false,
  lessonPath_showSettingsBox: false,
  /** Index of the first outermost tile: a quarter of the path's period. */
  lessonPath_indexFirstOuter: 2,
  /** Width of the path, as a share of the content's width. */
  lessonPath_standardWidthFraction: 0.86,
  /** True: a sine wave. False: a zigzag. */
  lessonPath_bouncy: true,
  /** Centers the last tiles of a module if they don't fill half a period. */
  lessonPath_lastLessonsStraight: false,
  lessonPath_oneSwingMaxPerModule: false,
  lessonPath_showIllustrations: true,
  /** Distance between a module's title and the top of the map when it opens. */
  cwPastNextModuleLine: 5,
  cwLessonTileWidth: 100,
  /** From 0 (equal vertical gaps) to 1 (equal distances between neighboring tiles). */
  measureTotalTileSeperation: 0.5 as number | boolean,
  cwLessonTileDistance: 40,
  cwModuleCardHeight: 90,
  cwModuleCardMarginBottom: 0,
  moduleCard: {
    paddingHorizontalCW: 20,
    paddingVerticalCW: 16,
    borderBottomWidthCW: 6,
    borderRadiusCW: 16,
    marginBottomUnitNameCW: 4,
    boldLevelUnitName: 2,
    fontSizeUnitNameFS: 16,
    boldLevelModuleTitle: 3,
    fontSizeModuleTitleFS: 16,
    colorText: palette.text,
  },
  cwNewModuleSeperatorMarginBottom: 40,
  cwNewModuleSeperatorMarginTop: 40,
  cwNewModuleSeperatorLabelHeight: 30,
  cwStatsSectionHeight: 60,
  cwStatsSectionMarginBottom: 0,
  cwStatsSectionMarginTop: 0,
  cwWhiteSpaceTopModuleScroll: 30,
  cwModuleCardIconHeight: 48,
  cwMarginTopModuleCardIcon: 5,
  scrollButton: {
    sizeButtonCW: 53,
    borderRadiusButtonCW: 18.8,
    marginBottomButtonCW: 22,
    marginRightButtonCW: 9,
    borderBottomWidthButtonCW: 3.5,
    backgroundColorButton: palette.green.main,
    borderColorButton: palette.green.dark,
    heightIconCW: 24,
    sourceIdIcon: 'ArrowUpWhite' as AssetId,
  },
};
