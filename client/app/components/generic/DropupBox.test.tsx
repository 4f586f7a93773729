import { act, render, screen } from '@testing-library/react-native';
import { gState } from '@/state/core/gState';
import { notify } from '@/state/core/notify';
import { Div } from './Div';
import { DropupBox } from './DropupBox';

const Address = () => <Div text={gState.userEmail} />;
const notifySheet = () => act(() => notify('dropupBox'));

test('what a sheet shows follows the state whenever the sheet is notified', () => {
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
