import type { AssetId } from '@/assets/assets';
import { navbarParams } from '@/layout/barParams';
import { palette } from '@/layout/palette';
import type { PageName } from '@/navFlow/pageNames';

interface NavbarTab {
  pageId: PageName;
  icon: 'Home' | 'Repetition' | 'Dictionary' | 'Profile';
  /** Name of the icon in the native bar of iOS (SF Symbols). */
  appleSymbol: 'house.fill' | 'arrow.2.circlepath' | 'hand.raised.fill' | 'person.fill';
  selectionColor: string;
  /** Colours of the line above the selected tab, from left to right. */
  gradient: [string, string];
}

/** The four tabs by their labels, in order. */
export const navbarTabTable = {
  Home: {
    pageId: 'HomePage',
    icon: 'Home',
    appleSymbol: 'house.fill',
    selectionColor: '#28c4eb',
    gradient: [palette.blue.main, palette.yellow.main],
  },
  Practice: {
    pageId: 'ChooseRepetitionTypePage',
    icon: 'Repetition',
    appleSymbol: 'arrow.2.circlepath',
    selectionColor: palette.green.main,
    gradient: ['#A1C37E', palette.yellow.main],
  },
  Signs: {
    pageId: 'BrowsePage',
    icon: 'Dictionary',
    appleSymbol: 'hand.raised.fill',
    selectionColor: '#fc7e7f',
    gradient: [palette.yellow.main, palette.pink.main],
  },
  Profile: {
    pageId: 'ProfilePage',
    icon: 'Profile',
    appleSymbol: 'person.fill',
    selectionColor: palette.yellow.dark,
    gradient: [palette.yellow.dark, palette.yellow.main],
  },
} satisfies Record<string, NavbarTab>;

export type TabLabel = keyof typeof navbarTabTable;

export const navbarTabs = Object.entries(navbarTabTable).map(([label, tab]) => ({
  label: label as TabLabel,
  ...(tab as NavbarTab),
}));

export function getTabIcon({ icon }: NavbarTab, isActive: boolean, look = getIconLook()): AssetId {
  return `Navbar_${icon}Icon${isActive ? 'Active' : 'Inactive'}_${look}` as AssetId;
}

function getIconLook(): 'Gradient' | 'Solid' {
  return navbarParams.gradientIcons ? 'Gradient' : 'Solid';
}
