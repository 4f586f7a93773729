import { act, fireEvent, render } from '@testing-library/react-native';
import { Text } from 'react-native';
import { gState } from '@/state/core/gState';
import { NativeNavbar } from './NativeNavbar';

const draw = () => (
  <NativeNavbar>
    <Text>{gState.activePage}</Text>
  </NativeNavbar>
);

test('a lesson is shown in the tab that led to it, and a press on a tab leaves it', () => {
  gState.activePage = 'BrowsePage';
  const screen = render(draw());
  const getBar = () => screen.UNSAFE_getByProps({ labeled: true, selectedPage: 'signs' });
  expect(getBar().props.items.map(({ title }: { title: string }) => title)).toEqual([
    'Home',
    'Practice',
    'Signs',
    'Profile',
  ]);

  gState.activePage = 'LessonPage';
  screen.rerender(draw());
  expect(getBar()).toBeTruthy();
  screen.getByText('LessonPage');

  act(() => fireEvent(getBar(), 'pageSelected', { nativeEvent: { key: 'practice' } }));
  expect(gState.activePage).toBe('ChooseRepetitionTypePage');
});
