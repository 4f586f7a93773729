import type { ReactElement } from 'react';
import { View } from 'react-native';
import { Div } from '@/components/generic/Div';
import { LottieAnimationMobile } from '@/components/generic/LottieAnimationMobile';
import { cw } from '@/layout/units';
import { UpwardMove } from '@/pages/finished/counters/UpwardMove';
import { getStreakWeekRowDays } from '@/state/streaks/getStreakWeekRowDays';
import type { DayEntry } from '@/state/time/streakDays';
import { getDayName } from '@/texts/getDayName';
import type { streakWasExtendedPageParams } from './streakWasExtendedPageParams';

interface StreakWeekRowProps {
  /** Width in pixels. */
  width: number;
  params: typeof streakWasExtendedPageParams.streakWeekRow;
}

/** The last seven days. Flames light up one after the other, up to the latest active day. */
export function StreakWeekRow({ width, params }: StreakWeekRowProps): ReactElement {
  const days = getStreakWeekRowDays();
  const latest = days.findLastIndex(({ activeDay, daysAgo }) => activeDay && daysAgo >= 0);
  return (
    <Div widthNum={width} flexDirection="row" justifyContent="space-between">
      {days.map((day, column) => (
        <Div key={day.daysAgo} alignItems="center" gapCW={params.gapCW}>
          <Div
            text={getDayName(day.daysAgo)}
            fontSizeFS={params.dayLabel.fontSizeFS}
            maxFontScale={params.dayLabel.maxFontScale}
          />
          <FlameBubble
            day={day}
            delayMs={column <= latest ? column * params.waitTimeMs : 0}
            params={params}
          />
        </Div>
      ))}
    </Div>
  );
}

interface FlameBubbleProps {
  day: DayEntry;
  delayMs: number;
  params: StreakWeekRowProps['params'];
}

function FlameBubble({ day, delayMs, params }: FlameBubbleProps): ReactElement {
  const { sizeCW, iconScale, marginTopCW, ...colors } = params.flameBubble;
  if (day.empty) {
    return (
      <Div
        sizeCW={sizeCW}
        makeRound
        backgroundColor={colors.backgroundColorInactive}
        borderWidthCW={1}
        borderColor={colors.borderColorInactive}
      />
    );
  }
  const size = cw(sizeCW);
  // Future days are active only if the device's clock was wrong
  const isFrozen = day.daysAgo < 0;
  const flame = (
    <LottieAnimationMobile
      sourceId={day.activeDay ? 'Lottie_streakFire' : 'Lottie_streakFireGrey'}
      widthNum={size * iconScale}
      heightNum={size * iconScale}
      loop={params.loopAnimations}
      playAfterMs={delayMs}
      freezeAtFirstFrame={isFrozen}
    />
  );
  return (
    <View style={{ width: size, height: size, alignItems: 'center', justifyContent: 'center' }}>
      <View style={{ position: 'absolute', top: (size * (1 - iconScale)) / 2 + cw(marginTopCW) }}>
        <UpwardMove
          upwardMoveNum={isFrozen || params.loopAnimations ? 0 : cw(params.upwardMoveCW)}
          durationMs={params.upwardMoveDurationMs}
          delayMs={delayMs}
        >
          {flame}
        </UpwardMove>
      </View>
    </View>
  );
}
