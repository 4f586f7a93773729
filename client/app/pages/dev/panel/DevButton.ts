import type { MiniButtonProps } from './MiniButton_DevUserThingie';

/** A command of the panel. */
export interface DevButton extends MiniButtonProps {
  /** Left out where the button can do nothing. */
  getIfShown?: () => boolean;
}

export type DevButtons = Record<string, DevButton>;

/** The name of a switch with its state. */
export const getSwitchText = (name: string, isOn: unknown) => `${name} ${isOn ? '🟢' : '🔘'}`;
