import type { ReactElement } from 'react';
import { Div } from '@/components/generic/Div';
import { extraNavbarWhitespace, mobileNavbarHeight } from '@/layout/barHeights';
import { navbarParams } from '@/layout/barParams';
import { screenWidth_native } from '@/layout/units';
import { gState } from '@/state/core/gState';
import { settings } from '@/state/core/settings';
import { getNavbarTabWidth } from './navbarLayout';
import { getTabIcon, navbarTabs } from './navbarTabTable';
import { openTab } from './openTab';

type Tab = (typeof navbarTabs)[number];

/** The tab bar under the main pages. The root container re-renders it after every page change. */
export function MobileNavbar(): ReactElement {
  return (
    <Div
      role="tablist"
      widthNum={screenWidth_native()}
      heightNum={mobileNavbarHeight()}
      backgroundColor={navbarParams.backgroundColor}
      flexDirection="row"
      justifyContent="center"
    >
      {navbarTabs.map((tab) => (
        <MobileNavTab key={tab.label} {...tab} />
      ))}
      <TopStrip />
    </Div>
  );
}

/** A grey line, with the gradient of the selected tab over it. */
function TopStrip(): ReactElement {
  const { colorGrey, heightTopContainerCW, heightLineGreyCW, heightLineSelectedCW } = navbarParams.border;
  const line = { heightNum: heightLineGreyCW, backgroundColor: colorGrey };
  return (
    <Div
      position="absolute"
      topNum={0}
      leftNum={0}
      widthNum={screenWidth_native()}
      heightNum={heightTopContainerCW}
      flexDirection="row"
      pointerEvents="none"
    >
      <Div {...line} flexGrow />
      {navbarTabs.map(({ label, pageId, gradient }) => {
        const isColored = pageId === gState.activePage && settings.navbarMode !== 'old-clean';
        const look = isColored ? { heightNum: heightLineSelectedCW, leftRightGradient: gradient } : line;
        return <Div key={label} widthNum={getNavbarTabWidth()} {...look} />;
      })}
      <Div {...line} flexGrow />
    </Div>
  );
}

function MobileNavTab(tab: Tab): ReactElement {
  const { label, pageId, selectionColor } = tab;
  const isSelected = pageId === gState.activePage;
  const { icon, text, gapIconTextCW, verticalDistribution } = navbarParams;
  return (
    <Div
      role="tab"
      aria-selected={isSelected}
      labelStaticComp="Bottom-nav tab"
      labelDynoComp={pageId}
      heightNum={mobileNavbarHeight()}
      widthNum={getNavbarTabWidth()}
      alignItems="center"
      haptic={settings.hapticNavbar}
      onPress={() => pressTab(pageId)}
    >
      <Div flexGrow={verticalDistribution} />
      <Div sourceId={getTabIcon(tab, isSelected)} {...icon} />
      <Div
        textId={label}
        marginTopCW={gapIconTextCW}
        fontSizeFS={text.fontSizeFS}
        boldLevel={isSelected ? text.boldLevelSelected : text.boldLevelUnselected}
        color={isSelected ? selectionColor : text.colorUnselected}
        numberOfLines={1}
      />
      <Div flexGrow={1 - verticalDistribution} />
      <Div heightNum={extraNavbarWhitespace()} />
    </Div>
  );
}

function pressTab(page: Tab['pageId']): void {
  gState.buttonPressHistory.push(`MobileNavNew ${page} <${gState.activePage}>`);
  openTab(page);
}
