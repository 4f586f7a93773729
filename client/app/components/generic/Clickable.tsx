import { Component, type ReactNode } from 'react';
import {
  type AccessibilityRole,
  type GestureResponderEvent,
  type Role,
  TouchableOpacity,
  type TouchableOpacityProps,
  View,
  type ViewProps,
} from 'react-native';
import '@/platform/touch/browserManners';
import { build } from '@/platform/device/build';
import { gState } from '@/state/core/gState';

export interface PressLabelProps {
  /** The name under which the bots find and press the element. */
  label?: string;
  /** In place of `label`: its fixed part, and the part that tells one element of many. */
  labelStaticComp?: string;
  labelDynoComp?: string;
}

export interface ClickableProps
  extends PressLabelProps,
    Omit<TouchableOpacityProps, 'onPress'>,
    Pick<ViewProps, 'onPointerLeave'> {
  /** The bots press without an event. */
  onPress?: ((event?: GestureResponderEvent) => void) | null;
  /** Accepted from callers that have a keyboard in mind; nothing listens to them. */
  hotkey?: string;
  hotkeys?: string[];
  stopPropagation?: boolean;
}

/** In browsers a touch that begins to scroll shall dim nothing, but a quick tap shall be seen. */
const webDelays = { delayPressIn: 100, delayPressOut: 60 };

function getLabel({ label, labelStaticComp, labelDynoComp }: PressLabelProps): string | undefined {
  if (label) return label;
  return labelStaticComp && labelDynoComp ? `${labelStaticComp} ${labelDynoComp}` : labelStaticComp;
}

/**
 * Every press of the app goes through here: a touchable when there is something to press, a plain view when not. While
 * it is on screen, `gState.clickables` holds its press under its label.
 */
export class Clickable extends Component<ClickableProps> {
  private registeredLabel?: string;

  /** What is registered. It calls today's handler, however long ago it was registered. */
  private readonly press = () => this.props.onPress?.();

  componentDidMount(): void {
    this.register();
  }

  componentDidUpdate(previous: ClickableProps): void {
    const hasOtherPress = !previous.onPress !== !this.props.onPress;
    if (getLabel(this.props) === this.registeredLabel && !hasOtherPress) return;
    this.unregister();
    this.register();
  }

  componentWillUnmount(): void {
    this.unregister();
  }

  private register(): void {
    const { labelStaticComp: staticComp, labelDynoComp: dynoComp, onPress } = this.props;
    const label = getLabel(this.props);
    this.registeredLabel = label;
    if (!label) return;
    gState.clickables[label] = onPress ? this.press : undefined;
    if (staticComp) gState.clickableMeta[label] = { staticComp, dynoComp };
  }

  /** Another element may have taken the label over meanwhile; then it is no longer ours to remove. */
  private unregister(): void {
    const label = this.registeredLabel;
    if (!label) return;
    const registered = gState.clickables[label];
    if (registered && registered !== this.press) return;
    delete gState.clickables[label];
    delete gState.clickableMeta[label];
  }

  render(): ReactNode {
    const { label, labelStaticComp, labelDynoComp, hotkey, hotkeys, stopPropagation, ...others } = this.props;
    const { onPress, role, ...viewProps } = others;
    if (!onPress) return <View role={role} {...viewProps} />;
    return <TouchableOpacity {...getPlatformProps(role)} {...viewProps} onPress={onPress} />;
  }
}

/** On phones the touchable knows roles by their older name only. */
function getPlatformProps(role: Role = 'button'): TouchableOpacityProps {
  if (build.isWeb) return { role, ...webDelays };
  // Phones don't look into what is a control itself
  return role === 'none' ? { accessible: false } : { accessibilityRole: role as AccessibilityRole };
}
