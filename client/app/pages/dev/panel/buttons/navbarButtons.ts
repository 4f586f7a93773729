import { type NavbarMode, settings } from '@/state/core/settings';
import type { DevButtons } from '../DevButton';

const modes: NavbarMode[] = ['old', 'old-clean', 'native', 'floating-opaque'];

/** Returns the mode after the current one, or the first one after an unknown mode. */
const getNextMode = () => modes[(modes.indexOf(settings.navbarMode || 'old') + 1) % modes.length]!;

export const navbarButtons: DevButtons = {
  navbarMode: {
    text: () => `Navbar: ${settings.navbarMode || 'old'}`,
    onPress: () => {
      settings.navbarMode = getNextMode();
      globalThis.forceUpdateDevPurposes?.();
    },
    dontClosePanel: true,
  },
};
