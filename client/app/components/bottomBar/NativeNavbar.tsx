import { type ReactElement, type ReactNode, useRef, useState } from 'react';
import { type AssetId, assets } from '@/assets/assets';
import { saveUsableHeight } from '@/layout/measuredHeight';
import { type NativeTab, NativeTabs } from '@/platform/drawing/NativeTabs';
import { getActiveTabIndex } from './getActiveTabIndex';
import { navbarTabs } from './navbarTabTable';
import { openTab } from './openTab';

const getPicture = (id: string) => assets.get(id as AssetId) as number;

const createTabs = () =>
  navbarTabs.map(
    ({ label, icon, appleSymbol }): NativeTab => ({
      key: label.toLowerCase(),
      title: label,
      appleSymbol,
      picture: getPicture(`Navbar_${icon}IconInactive`),
      selectedPicture: getPicture(`Navbar_${icon}IconActive`),
    }),
  );

/** The platform's own tab bar, under every page. Pages that are no tab belong to the tab that led to them. */
export function NativeNavbar({ children }: { children: ReactNode }): ReactElement {
  const [tabs] = useState(createTabs);
  const lastTabIndex = useRef(0);
  const activeTabIndex = getActiveTabIndex();
  if (activeTabIndex >= 0) lastTabIndex.current = activeTabIndex;
  return (
    <NativeTabs
      tabs={tabs}
      selectedIndex={lastTabIndex.current}
      onSelect={(index) => openTab(navbarTabs[index]!.pageId)}
      onHeight={saveUsableHeight}
    >
      {children}
    </NativeTabs>
  );
}
