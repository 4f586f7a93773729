import type { ReactElement } from 'react';
import type { AssetId } from '@/assets/assets';
import { Div } from '@/components/generic/Div';
import { palette } from '@/layout/palette';
import { gState } from '@/state/core/gState';
import { getLUHs } from '@/state/progress/getLUH';
import { getNumberOfPoints } from '@/state/progress/howFar/getNumberOfPoints';
import { getStreakCount } from '@/state/streaks/getStreakCount';
import { trans } from '@/texts/trans';
import { homePageLayoutParams } from './homePageLayoutParams';

const statsSectionParams = {
  paddingHorizontalContainerCW: 50,
  paddingTopContainerCW: 4,
  widthSpacerCW: 26,
  statIcon: {
    sizeIconCW: 20,
    marginLeftTextCW: 6,
    fontSizeTextFS: 14,
    lineHeightTextFS: 22.4,
    colorText: palette.text,
  },
  sourceIdStar: 'UserStats_Star',
  sourceIdStarInactive: 'UserStats_Star_Inactive',
  sourceIdFlameActive: 'UserStats_Flame_Active',
  sourceIdFlameInactive: 'UserStats_Flame_Inactive',
  sourceIdHand: 'UserStats_Hand',
  sourceIdHandInactive: 'UserStats_Hand_Inactive',
} as const;

/** Points, streak and number of signs. Icons are grey at zero; the flame also until today's lesson is done. */
export function StatsSection(): ReactElement {
  const points = getNumberOfPoints() ?? 0;
  const days = getStreakCount();
  const signs = getLUHs().length;
  const isStreakSafe = days > 0 && !gState.streakWillExtendOnCompletion;
  const { cwStatsSectionHeight, cwStatsSectionMarginTop, cwStatsSectionMarginBottom } = homePageLayoutParams;
  const params = statsSectionParams;
  return (
    <Div
      makeStandardWidth
      heightCW={cwStatsSectionHeight}
      marginTopCW={cwStatsSectionMarginTop}
      marginBottomCW={cwStatsSectionMarginBottom}
      paddingHorizontalCW={params.paddingHorizontalContainerCW}
      paddingTopCW={params.paddingTopContainerCW}
      flexDirection="row"
      putContentCenter
      gapCW={params.widthSpacerCW}
    >
      <StatSectionIcon
        iconId={points ? params.sourceIdStar : params.sourceIdStarInactive}
        text={points}
        spokenText={trans('[n] points', points)}
      />
      <StatSectionIcon
        iconId={isStreakSafe ? params.sourceIdFlameActive : params.sourceIdFlameInactive}
        text={days}
        spokenText={trans('Streak: [n] days', days)}
      />
      <StatSectionIcon
        iconId={signs ? params.sourceIdHand : params.sourceIdHandInactive}
        text={signs}
        spokenText={trans('[n] signs', signs)}
      />
    </Div>
  );
}

interface StatSectionIconProps {
  iconId: AssetId;
  text: number;
  spokenText: string;
}

function StatSectionIcon({ iconId, text, spokenText }: StatSectionIconProps): ReactElement {
  const { sizeIconCW, marginLeftTextCW, fontSizeTextFS, lineHeightTextFS, colorText } =
    statsSectionParams.statIcon;
  return (
    <Div role="img" aria-label={spokenText} flexDirection="row" alignItems="center" gapCW={marginLeftTextCW}>
      <Div sourceId={iconId} sizeCW={sizeIconCW} />
      <Div
        text={String(text)}
        fontSizeFS={fontSizeTextFS}
        lineHeightFS={lineHeightTextFS}
        color={colorText}
        makeBolder
      />
    </Div>
  );
}
