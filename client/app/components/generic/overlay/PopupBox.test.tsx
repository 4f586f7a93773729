import { act, render, screen } from '@testing-library/react-native';
import { onPressBackOrExitIcon } from '@/navFlow/onPressBackOrExitIcon';
import { gState } from '@/state/core/gState';
import { notify } from '@/state/core/notify';
import { ModalOptionsObj } from './ModalOptionsObj';
import { PopupBox } from './PopupBox';
import { PopupBoxObj } from './PopupBoxObj';

beforeEach(() => {
  Object.assign(gState, { pageHistory: ['HomePage', 'LessonPage'], activePage: 'LessonPage' });
  render(<PopupBox />);
});

test('the back button closes a list of options, not the lesson below it', () => {
  gState.modalOptionObj = new ModalOptionsObj([{ text: 'The sign is wrong.', fun: () => {} }]);
  act(() => notify('Popup box was added or removed'));
  screen.getByText('The sign is wrong.');
  act(onPressBackOrExitIcon);
  expect([gState.modalOptionObj, gState.activePage]).toEqual([null, 'LessonPage']);
});

test('the back button calls the same handler as a press beside the pop-up', () => {
  const backgroundOnPress = jest.fn(() => {
    gState.popupBoxObj = null;
  });
  gState.popupBoxObj = new PopupBoxObj({ text: 'Try it', backgroundOnPress });
  act(onPressBackOrExitIcon);
  expect(backgroundOnPress).toHaveBeenCalledTimes(1);
  expect(gState.activePage).toBe('LessonPage');
});
