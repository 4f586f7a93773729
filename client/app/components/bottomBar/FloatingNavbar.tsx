import type { ReactElement } from 'react';
import { Div } from '@/components/generic/Div';
import { extraNavbarWhitespace } from '@/layout/barHeights';
import { navbarParams } from '@/layout/barParams';
import { gState } from '@/state/core/gState';
import { settings } from '@/state/core/settings';
import { navbarLayoutParams } from './navbarLayout';
import { getTabIcon, navbarTabs } from './navbarTabTable';
import { openTab } from './openTab';

const DISTANCE_TO_BOTTOM = 8;

/** The tab bar as a pill that floats over the page. */
export function FloatingNavbar(): ReactElement {
  return (
    <Div
      position="absolute"
      leftNum={0}
      rightNum={0}
      extraStyleParams={{ bottom: extraNavbarWhitespace() + DISTANCE_TO_BOTTOM }}
      zIndex={999}
      alignItems="center"
      pointerEvents="box-none"
    >
      <Div
        role="tablist"
        flexDirection="row"
        paddingVerticalNum={navbarLayoutParams.paddingVerticalTabRow}
        paddingHorizontalNum={navbarLayoutParams.edgePaddingHorizontal}
        borderRadiusNum={999}
        borderWidthNum={1}
        borderColor={navbarParams.border.colorGrey}
        backgroundColor="white"
        boxShadow="0px 4px 16px rgba(0, 0, 0, 0.12)"
      >
        {navbarTabs.map((tab) => (
          <FloatingTab key={tab.label} {...tab} />
        ))}
      </Div>
    </Div>
  );
}

function FloatingTab(tab: (typeof navbarTabs)[number]): ReactElement {
  const isSelected = tab.pageId === gState.activePage;
  const { icon, text } = navbarParams;
  return (
    <Div
      role="tab"
      aria-selected={isSelected}
      widthNum={navbarLayoutParams.tabWidth}
      paddingVerticalNum={navbarLayoutParams.paddingVerticalTab}
      alignItems="center"
      gapNum={3}
      activeOpacity={0.7}
      haptic={settings.hapticNavbar}
      onPress={() => openTab(tab.pageId)}
    >
      <Div sourceId={getTabIcon(tab, isSelected, 'Solid')} {...icon} />
      <Div
        text={tab.label}
        fontSizeFS={text.fontSizeFS}
        boldLevel={isSelected ? text.boldLevelSelected : text.boldLevelUnselected}
        color={isSelected ? text.colorSelected : text.colorUnselected}
        numberOfLines={1}
      />
    </Div>
  );
}
