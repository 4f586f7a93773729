import { cloneElement, type ReactElement, type ReactNode, useState } from 'react';
import { Animated, type LayoutChangeEvent } from 'react-native';
import { DROP_UP_SHADOW } from '@/components/generic/Div';
import { contrastOutline } from '@/components/generic/div/contrastOutline';
import { PressShield } from '@/components/generic/inputField/PressShield';
import { useTopics } from '@/components/generic/useTopics';
import { cw, getAvailableHeight, screenWidth_native } from '@/layout/units';
import { screen } from '@/platform/device/screen';
import { ModalLayer } from '@/platform/drawing/ModalLayer';
import { closeDropup } from '@/state/core/dropup';
import { gState } from '@/state/core/gState';
import { getOverlayArea } from './getOverlayArea';
import { KeyboardSpacer } from './KeyboardSpacer';
import { OverlayBackdrop } from './OverlayBackdrop';
import type { OverlayHostProps } from './overlays';
import { useOpening } from './useOpening';

const params = {
  backdropColor: 'rgba(0, 0, 0, 0.6)',
  sheetColor: 'white',
  borderRadiusCW: 20,
  /** Leaves some of the page visible. A press there closes the sheet. */
  maxHeightFraction: 0.9,
  zIndex: 999999,
};

/** Shows `gState.dropupContent` on a sheet that rises from the bottom of the screen. */
export function DropupBox(props: OverlayHostProps): ReactNode {
  useTopics('dropupBox', 'Keyboard toggle');
  const area = getOverlayArea(props);
  const content = area && gState.dropupContent;
  // Cloned, because React skips the re-render of an unchanged element
  const {
    content: sheetContent,
    key,
    progress,
  } = useOpening(content, () => content && cloneElement(content));
  if (!sheetContent || !area) return null;
  const isOpen = content !== null;
  const coversScreenEdge = props.scope !== 'scoped' && !gState.keyboardIsOpened;
  return (
    <ModalLayer
      key={key}
      isOpen={isOpen}
      onEscape={closeDropup}
      style={{
        ...area,
        zIndex: params.zIndex,
        elevation: params.zIndex,
        justifyContent: 'flex-end',
        // A double press must not reach the page below
        pointerEvents: isOpen ? 'auto' : 'box-only',
      }}
    >
      <OverlayBackdrop color={params.backdropColor} progress={progress} onPress={closeDropup} />
      <Sheet progress={progress} bottomInset={coversScreenEdge ? screen.insets.bottom : 0}>
        {sheetContent}
      </Sheet>
      <KeyboardSpacer />
      <PressShield />
    </ModalLayer>
  );
}

interface SheetProps {
  /** How far the sheet is open, from 0 to 1. */
  progress: Animated.Value;
  bottomInset: number;
  children: ReactNode;
}

function Sheet({ progress, bottomInset, children }: SheetProps): ReactElement {
  // Starts below the screen, until the sheet's height is known
  const [height, setHeight] = useState(getAvailableHeight);
  const translateY = progress.interpolate({ inputRange: [0, 1], outputRange: [height, 0] });
  const radius = cw(params.borderRadiusCW);
  return (
    <Animated.View
      onLayout={(event: LayoutChangeEvent) => setHeight(event.nativeEvent.layout.height)}
      style={{
        flexShrink: 1,
        alignSelf: 'center',
        width: '100%',
        maxWidth: screenWidth_native(),
        maxHeight: `${params.maxHeightFraction * 100}%`,
        backgroundColor: params.sheetColor,
        borderTopLeftRadius: radius,
        borderTopRightRadius: radius,
        boxShadow: DROP_UP_SHADOW,
        ...contrastOutline,
        overflow: 'hidden',
        paddingBottom: bottomInset,
        transform: [{ translateY }],
      }}
    >
      {children}
    </Animated.View>
  );
}
