import type { MiniButtonProps } from './MiniButton_DevUserThingie';

/** A button of the developer panel. */
export interface DevButton extends MiniButtonProps {
  /** Hides the button if it would have no effect. */
  getIfShown?: () => boolean;
}

export type DevButtons = Record<string, DevButton>;

/** Returns the label of a switch, with a dot for its state. */
export const getSwitchText = (name: string, isOn: unknown) => `${name} ${isOn ? '🟢' : '🔘'}`;
