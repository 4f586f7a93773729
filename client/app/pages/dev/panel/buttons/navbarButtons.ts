import { type NavbarMode, settings } from '@/state/core/settings';
import type { DevButtons } from '../DevButton';

const modes: NavbarMode[] = ['old', 'old-clean', 'native', 'floating-opaque'];

/** An unknown mode is followed by the first one. */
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
