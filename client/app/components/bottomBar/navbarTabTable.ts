import type { AssetId } from '@/assets/assets';
import { navbarParams } from '@/layout/barParams';
import type { PageName } from '@/navFlow/pageNames';

interface NavbarTab {
  pageId: PageName;
  icon: 'Home' | 'Repetition' | 'Dictionary' | 'Profile';
  selectionColor: string;
  /** Of the line over the selected tab, left to right. */
  gradient: [string, string];
}

/** The four main pages by the labels of their tabs, in their order. */
export const navbarTabTable = {
  Home: {
    pageId: 'HomePage',
    icon: 'Home',
    selectionColor: '#28c4eb',
    gradient: ['#4BC7E6', '#FFCC66'],
  },
  Practice: {
    pageId: 'ChooseRepetitionTypePage',
    icon: 'Repetition',
    selectionColor: '#43BB96',
    gradient: ['#A1C37E', '#FFCC66'],
  },
  Signs: {
    pageId: 'BrowsePage',
    icon: 'Dictionary',
    selectionColor: '#fc7e7f',
    gradient: ['#FFCC66', '#FF6B9C'],
  },
  Profile: {
    pageId: 'ProfilePage',
    icon: 'Profile',
    selectionColor: '#FFAC11',
    gradient: ['#FFAC11', '#FFCC66'],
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
