import type { ReactElement } from 'react';
import { Div } from '@/components/generic/Div';
import { buttonWidth, cw } from '@/layout/units';
import { type CounterKind, finishedScreenParams } from '@/pages/finished/finishedScreenParams';
import { settings } from '@/state/core/settings';
import { trans } from '@/texts/trans';
import { CountUpNumber } from './CountUpNumber';
import { getDynamicGap } from './getDynamicGap';

const params = finishedScreenParams.statsBox;

export interface Counter {
  kind: CounterKind;
  to: number;
  /** Converts the number into text. */
  format?: (value: number) => string;
}

interface StatsCardProps extends Counter {
  durationMs: number;
  delayMs: number;
}

/** A card with a counter. Three of them are as wide as a button. */
export function StatsCard({ kind, to, format = String, durationMs, delayMs }: StatsCardProps): ReactElement {
  const { textId, icon, sizeIconCW, colorBorder } = params.counterKinds[kind];
  const valueStyle = {
    fontSizeFS: params.fontSizeValueFS,
    color: params.colorValue,
    fontFamily: 'Medium',
    maxFontScale: params.maxFontScaleValue,
  };
  return (
    <Div
      role="img"
      aria-label={`${trans(textId)}: ${format(to)}`}
      widthNum={Math.floor((buttonWidth() - 2 * cw(getDynamicGap(params.gapContainerCW))) / 3)}
      minHeightCW={params.heightCardCW}
      paddingVerticalCW={params.paddingVerticalCardCW}
      borderRadiusCW={params.borderRadiusCardCW}
      borderWidthCW={params.borderWidthCardCW}
      borderGradient={[params.colorBorderStart, colorBorder]}
      gradientAngle={params.gradientAngle}
      backgroundColor="white"
      putContentCenter
    >
      <Div heightCW={params.heightIconAreaCW} putContentCenter>
        <Div sourceId={icon} sizeCW={sizeIconCW} />
      </Div>
      <Div
        textId={textId}
        fontSizeFS={params.fontSizeLabelFS}
        boldLevel={params.boldLevelLabel}
        color={params.colorLabel}
        marginTopCW={params.marginTopLabelCW}
        textAlignCenter
      />
      {settings.animateFinishedScreenCounters ? (
        <CountUpNumber {...valueStyle} to={to} format={format} durationMs={durationMs} delayMs={delayMs} />
      ) : (
        <Div {...valueStyle} text={format(to)} />
      )}
    </Div>
  );
}
