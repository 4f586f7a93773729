import { fireEvent, render, screen } from '@testing-library/react-native';
import { gState } from '@/state/core/gState';
import { Clickable } from './Clickable';

const calls: string[] = [];
const call = (name: string) => () => calls.push(name);

beforeEach(() => {
  calls.length = 0;
});

test('a registered press calls the latest handler, also after a change of the label', () => {
  const { rerender, unmount } = render(<Clickable label="Old" onPress={call('first')} />);
  const pressOfYesterday = gState.clickables.Old!;
  rerender(<Clickable label="New" onPress={call('second')} />);
  pressOfYesterday();
  gState.clickables.New!();
  fireEvent.press(screen.getByRole('button'));
  expect(calls).toEqual(['second', 'second', 'second']);
  expect(Object.keys(gState.clickables)).toEqual(['New']);
  unmount();
  expect(gState.clickables).toEqual({});
});

test('unmounting one of two elements with the same label removes only its own entry', () => {
  const early = render(<Clickable label="Button Continue" onPress={call('early')} />);
  const late = render(<Clickable label="Button Continue" onPress={call('late')} />);
  early.unmount();
  gState.clickables['Button Continue']!();
  expect(calls).toEqual(['late']);
  late.unmount();
  expect(gState.clickables).toEqual({});
});

test('a composed label tells its parts', () => {
  const { unmount } = render(
    <Clickable labelStaticComp="OnPressLayer" labelDynoComp="Hello_1" onPress={call('layer')} />,
  );
  expect(gState.clickableMeta).toEqual({
    'OnPressLayer Hello_1': { staticComp: 'OnPressLayer', dynoComp: 'Hello_1' },
  });
  unmount();
  expect(gState.clickableMeta).toEqual({});
});
