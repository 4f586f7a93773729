import { type ReactElement, type ReactNode, useContext } from 'react';
import { StyleSheet, View } from 'react-native';
import { build } from '@/platform/device/build';

export interface NativeTab {
  key: string;
  title: string;
  /** Name of the tab's icon on iOS (SF Symbols). */
  appleSymbol: 'house.fill' | 'arrow.2.circlepath' | 'hand.raised.fill' | 'person.fill';
  /** Icon on Android, as returned by `require`. */
  picture: number;
  selectedPicture: number;
}

interface NativeTabsProps {
  tabs: NativeTab[];
  selectedIndex: number;
  onSelect: (index: number) => void;
  /** Called with the height above the bar. */
  onHeight: (height: number) => void;
  /** Content of the selected tab. */
  children: ReactNode;
}

// Loaded only when native tabs are used
const getPackage = () => require('react-native-bottom-tabs') as typeof import('react-native-bottom-tabs');

/** The platform's own bar of tabs, with the page above it. */
export function NativeTabs(props: NativeTabsProps): ReactElement {
  const { tabs, selectedIndex, onSelect, onHeight, children } = props;
  const { default: TabView } = getPackage();
  const routes = tabs.map(({ key, title, appleSymbol, picture, selectedPicture }) => {
    if (build.isIos) return { key, title, focusedIcon: { sfSymbol: appleSymbol } };
    const icons = { focusedIcon: selectedPicture, unfocusedIcon: picture };
    return { key, title, ...icons, iconRenderingMode: 'original' as const };
  });
  return (
    <TabView
      navigationState={{ index: selectedIndex, routes }}
      labeled
      onIndexChange={onSelect}
      renderScene={({ route }) =>
        route.key === tabs[selectedIndex]!.key ? (
          <Scene onHeight={onHeight}>{children}</Scene>
        ) : (
          <View style={StyleSheet.absoluteFill} />
        )
      }
    />
  );
}

/** Measures the page's height. On Android the page ends above the bar, on iOS it continues under it. */
function Scene({ onHeight, children }: Pick<NativeTabsProps, 'onHeight' | 'children'>): ReactElement {
  const barHeight = useContext(getPackage().BottomTabBarHeightContext) ?? 0;
  return (
    <View
      style={{ flex: 1, marginBottom: build.isIos ? barHeight : 0 }}
      onLayout={({ nativeEvent }) => onHeight(nativeEvent.layout.height)}
    >
      {children}
    </View>
  );
}
