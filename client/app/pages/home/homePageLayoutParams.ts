import type { AssetId } from '@/assets/assets';
import { palette } from '@/layout/palette';

/**
 * The looks of the course map. The developers' settings box and panel change them while the app runs, so read them when
 * you need them.
 */
export const homePageLayoutParams = {
  /** Pictures beside the path of what the learner has not reached yet. */
  turnIllustrationsGrey: false,
  lessonPath_showSettingsBox: false,
  /** The tile at which the path first reaches its outer swing. A quarter of a whole swing. */
  lessonPath_indexFirstOuter: 2,
  /** Share of the content's width in which the tiles swing. */
  lessonPath_standardWidthFraction: 0.86,
  /** A wave instead of a zigzag. */
  lessonPath_bouncy: true,
  /** Tiles that don't fill a half swing at the end of a module stand in the middle. */
  lessonPath_lastLessonsStraight: false,
  lessonPath_oneSwingMaxPerModule: false,
  lessonPath_showIllustrations: true,
  /** How far past the title of its module the map opens. */
  cwPastNextModuleLine: 5,
  cwLessonTileWidth: 100,
  /** From 0, the same gap under every tile, to 1, the same distance between all neighbours. */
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
