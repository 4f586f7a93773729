import { Component, type ReactElement } from 'react';
import { Div } from '@/components/generic/Div';
import { buttonWidth, cw } from '@/layout/units';
import type { PracticeModeKey } from '@/state/repetition/practiceModeTable';
import { disabledLook } from './disabledLook';
import type { practicePageParams } from './practicePageParams';

interface PracticeCardProps {
  variant: PracticeModeKey;
  title: string;
  description: string;
  onPress: () => void;
  /** It can be pressed all the same, to learn why. */
  disabled: boolean;
  styleParams: (typeof practicePageParams)['cards'];
}

/** One way to practise: a card on an edge, into which it sinks while it is pressed. */
export class PracticeCard extends Component<PracticeCardProps, { isPressed: boolean }> {
  state = { isPressed: false };

  render(): ReactElement {
    const { variant, title, description, onPress, disabled, styleParams: params } = this.props;
    const { backgroundColor, borderColor } = params.variants[variant];
    const depthCW = params.borderBottomWidthCW - params.borderWidthCW;
    return (
      <Div
        widthNum={buttonWidth()}
        paddingBottomCW={depthCW}
        extraStyleParams={disabled ? disabledLook : undefined}
      >
        <Div
          position="absolute"
          widthNum={buttonWidth()}
          heightCW={(params.heightCW + depthCW) / 2}
          borderRadiusCW={params.borderRadiusCW}
          backgroundColor={borderColor}
          extraStyleParams={{ bottom: 0 }}
        />
        <Div
          label={`Rep mode ${variant}`}
          minHeightCW={params.heightCW}
          borderRadiusCW={params.borderRadiusCW}
          borderWidthCW={params.borderWidthCW}
          borderColor={borderColor}
          backgroundColor={backgroundColor}
          flexDirection="row"
          alignItems="center"
          paddingHorizontalCW={params.paddingHorizontalCW}
          gapCW={params.iconTextGapCW}
          extraStyleParams={{ transform: [{ translateY: this.state.isPressed ? cw(depthCW) : 0 }] }}
          activeOpacity={1}
          haptic="Light"
          onPressIn={() => this.setState({ isPressed: true })}
          onPressOut={() => this.setState({ isPressed: false })}
          onPress={onPress}
        >
          {this.icon()}
          <Div extraStyleParams={{ flex: 1 }} paddingVerticalCW={8}>
            <Div text={title} {...params.title} />
            <Div text={description} {...params.description} />
          </Div>
          <Chevron color={params.chevronColor} />
        </Div>
      </Div>
    );
  }

  private icon(): ReactElement {
    const { variant, styleParams } = this.props;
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
}

const CHEVRON_SIDE_CW = 9;

/** Two sides of a square that stands on its corner. */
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
