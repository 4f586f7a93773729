import type { ReactElement } from 'react';
import { Div } from '@/components/generic/Div';
import { SinkingCard } from '@/components/generic/SinkingCard';
import { buttonWidth, cw } from '@/layout/units';
import type { PracticeModeKey } from '@/state/repetition/practiceModeTable';
import { trans } from '@/texts/trans';
import { disabledLook } from './disabledLook';
import type { practicePageParams } from './practicePageParams';

interface PracticeCardProps {
  variant: PracticeModeKey;
  title: string;
  description: string;
  onPress: () => void;
  /** A press on a disabled card shows the reason. */
  disabled: boolean;
  styleParams: (typeof practicePageParams)['cards'];
}

export function PracticeCard(props: PracticeCardProps): ReactElement {
  const { variant, title, description, onPress, disabled, styleParams: params } = props;
  const { backgroundColor, borderColor } = params.variants[variant];
  return (
    <SinkingCard
      label={`Rep mode ${variant}`}
      widthNum={buttonWidth()}
      depthCW={params.borderBottomWidthCW - params.borderWidthCW}
      edgeColor={borderColor}
      borderRadiusCW={params.borderRadiusCW}
      face={{
        minHeightCW: params.heightCW,
        borderWidthCW: params.borderWidthCW,
        borderColor,
        backgroundColor,
        flexDirection: 'row',
        alignItems: 'center',
        paddingHorizontalCW: params.paddingHorizontalCW,
        gapCW: params.iconTextGapCW,
      }}
      extraStyleParams={disabled ? disabledLook : undefined}
      activeOpacity={disabled ? disabledLook.opacity : 1}
      aria-label={disabled ? trans('[practice], not available yet', `${title} ${description}`) : undefined}
      haptic="Light"
      onPress={onPress}
    >
      <ModeIcon variant={variant} styleParams={params} />
      <Div extraStyleParams={{ flex: 1 }} paddingVerticalCW={8}>
        <Div text={title} {...params.title} />
        <Div
          text={description}
          {...params.description}
          balanceLines
          balanceLinesMaxWidthNum={buttonWidth() - cw(params.besideTextCW)}
        />
      </Div>
      <Chevron color={params.chevronColor} />
    </SinkingCard>
  );
}

/** The icon, in a column of fixed width that aligns the texts of all cards. */
function ModeIcon({
  variant,
  styleParams,
}: Pick<PracticeCardProps, 'variant' | 'styleParams'>): ReactElement {
  const { iconSourceId, iconRotation, iconHeightCW } = styleParams.variants[variant];
  return (
    <Div
      widthCW={styleParams.iconContainerWidthCW}
      heightCW={styleParams.iconContainerHeightCW}
      putContentCenter
    >
      <Div
        sourceId={iconSourceId}
        heightCW={iconHeightCW ?? styleParams.iconHeightCW}
        extraStyleParams={{ transform: [{ rotate: iconRotation }] }}
      />
    </Div>
  );
}

const CHEVRON_SIDE_CW = 9;

/** Drawn as two borders of a rotated square. */
function Chevron({ color }: { color: string }): ReactElement {
  return (
    <Div
      sizeCW={CHEVRON_SIDE_CW}
      extraStyleParams={{
        borderColor: color,
        borderTopWidth: cw(2),
        borderRightWidth: cw(2),
        marginRight: cw(6),
        transform: [{ rotate: '45deg' }],
      }}
    />
  );
}
