import { act, render, screen } from '@testing-library/react-native';
import { Div } from '@/components/generic/Div';
import { screen as device } from '@/platform/device/screen';
import { gState } from '@/state/core/gState';
import { notify } from '@/state/core/notify';
import { DropupBox } from './DropupBox';
import { KeyboardSpacer } from './KeyboardSpacer';
import { UnderOverlays } from './UnderOverlays';

const Address = () => <Div text={gState.userEmail} />;
const notifySheet = () => act(() => notify('dropupBox'));

test('a sheet re-renders its content when it is notified', () => {
  render(<DropupBox />);
  gState.userEmail = 'ada@example.org';
  gState.dropupContent = <Address />;
  notifySheet();
  screen.getByText('ada@example.org');
  gState.userEmail = 'grace@example.org';
  notifySheet();
  screen.getByText('grace@example.org');
  gState.dropupContent = null;
  notifySheet();
  expect(screen.toJSON()).toBeNull();
});

test('the page below an open sheet is not read out', () => {
  render(
    <UnderOverlays>
      <Div text="Below" role="heading" />
    </UnderOverlays>,
  );
  screen.getByRole('heading');
  gState.dropupContent = <Address />;
  notifySheet();
  expect(screen.queryByRole('heading')).toBeNull();
  gState.dropupContent = null;
  notifySheet();
  screen.getByRole('heading');
});

test("a sheet is above the open keyboard, which also covers the system's bar", () => {
  Object.assign(gState, { keyboardIsOpened: true, keyboardHeight: 300 });
  device.insets = { top: 24, bottom: 48 };
  render(<KeyboardSpacer />);
  expect(screen.toJSON()).toMatchObject({ props: { style: { height: 348 } } });
});
