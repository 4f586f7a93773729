import { act, render } from '@testing-library/react-native';
import { notify } from '@/state/core/notify';
import { SubComponent } from './SubComponent';

let drawings = 0;

class Video extends SubComponent<{ id: string }> {
  constructor(props: { id: string }) {
    super(props);
    this.subTo = ['Page was changed', 'dropupBox'];
  }

  propsChanged(nextProps: { id: string }): boolean {
    return nextProps.id !== this.props.id;
  }

  render() {
    drawings++;
    return null;
  }
}

test('a component re-renders for each of its topics, and for new properties only if `propsChanged` says so', () => {
  const { rerender, unmount } = render(<Video id="a" />);
  const countDrawings = (change: () => void) => {
    drawings = 0;
    act(change);
    return drawings;
  };
  expect(countDrawings(() => notify('dropupBox'))).toBe(1);
  expect(countDrawings(() => notify('Keyboard toggle'))).toBe(0);
  expect(countDrawings(() => rerender(<Video id="a" />))).toBe(0);
  expect(countDrawings(() => rerender(<Video id="b" />))).toBe(1);
  unmount();
  expect(countDrawings(() => notify('dropupBox'))).toBe(0);
});

test('a change between the first render and the subscription is rendered, too', () => {
  let isOpen = false;
  class Door extends SubComponent {
    subTo = 'dropupBox' as const;

    render() {
      const text = isOpen ? 'open' : 'closed';
      if (!isOpen) {
        isOpen = true;
        notify('dropupBox');
      }
      return text;
    }
  }
  expect(render(<Door />).toJSON()).toBe('open');
});
