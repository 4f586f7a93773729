import { fireEvent, render } from '@testing-library/react-native';
import { SafeAreaInsetsContext } from 'react-native-safe-area-context';
import { getAvailableHeight } from '@/layout/units';
import { AndroidHeightMeasurer } from './AndroidHeightMeasurer';

test('buttons stay above a navigation bar that has grown while the app is open', () => {
  const draw = (bottom: number) => (
    <SafeAreaInsetsContext.Provider value={{ top: 24, bottom, left: 0, right: 0 }}>
      <AndroidHeightMeasurer />
    </SafeAreaInsetsContext.Provider>
  );
  const screen = render(draw(16));
  const layOut = () => fireEvent(screen.root, 'layout', { nativeEvent: { layout: { height: 900 } } });
  layOut();
  expect(getAvailableHeight()).toBe(860);

  const measurer = screen.root;
  screen.rerender(draw(48));
  // Must be a new view, because the old one doesn't report its layout again
  expect(screen.root).not.toBe(measurer);
  layOut();
  expect(getAvailableHeight()).toBe(828);
});
