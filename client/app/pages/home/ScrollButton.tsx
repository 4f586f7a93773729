import { Component, type ReactNode } from 'react';
import { Div } from '@/components/generic/Div';
import { trans } from '@/texts/trans';
import { homePageLayoutParams } from './homePageLayoutParams';
import { homePageState } from './homePageState';

export interface ScrollButtonState {
  show: boolean;
  /** Direction of the next lesson. */
  direction: 'up' | 'down';
}

interface ScrollButtonProps {
  getState: () => ScrollButtonState;
  onPress: () => void;
  rightNum: number;
  topNum: number;
}

/** Scrolls back to the next lesson. Its parent calls `forceUpdate`, so that scrolling doesn't re-render the map. */
export class ScrollButton extends Component<ScrollButtonProps> {
  render(): ReactNode {
    const { show, direction } = this.props.getState();
    homePageState.scrollButtonVisible = show;
    if (!show) return null;
    const { rightNum, topNum, onPress } = this.props;
    const { sizeButtonCW, borderBottomWidthButtonCW, borderRadiusButtonCW, ...params } =
      homePageLayoutParams.scrollButton;
    return (
      <Div
        position="absolute"
        rightNum={rightNum}
        topNum={topNum}
        zIndex={200}
        extraStyleParams={{ elevation: 8 }}
        sizeCW={sizeButtonCW}
        borderRadiusCW={borderRadiusButtonCW}
        backgroundColor={params.borderColorButton}
        aria-label={trans('Go to the next lesson')}
        onPress={onPress}
      >
        <Div
          widthCW={sizeButtonCW}
          heightCW={sizeButtonCW - borderBottomWidthButtonCW}
          borderRadiusCW={borderRadiusButtonCW}
          backgroundColor={params.backgroundColorButton}
          putContentCenter
        >
          <Div
            sourceId={params.sourceIdIcon}
            heightCW={params.heightIconCW}
            extraStyleParams={{ transform: [{ rotate: direction === 'up' ? '0deg' : '180deg' }] }}
          />
        </Div>
      </Div>
    );
  }
}
