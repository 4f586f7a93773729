import type { AssetId } from '@/assets/assets';
import type { PageName } from '@/navFlow/pageNames';

/** What a page that is not built yet shows: its name, and the ways that lead on from it. */
export interface PlainPage {
  title: string;
  illustration?: AssetId;
  /** Up to three, by their labels. */
  buttons?: Record<string, PageName | (() => void)>;
  /** Tabs have no top bar. */
  isTab?: boolean;
  onPressExitIcon?: () => void;
  postMountFunction?: () => void;
  /** The page's address, where it has one of its own. */
  path?: string;
}

export const plainPages = {
  CodeDatePage: { title: 'Code date' },

  NotificationsDevPage: { title: 'Reminder planner' },
  AnimationTestPage: { title: 'Animation test' },
  DevTempPage: { title: 'Try-out page' },
} satisfies { [Name in PageName]?: PlainPage };
