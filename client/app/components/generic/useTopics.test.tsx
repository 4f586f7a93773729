import { act, render, screen } from '@testing-library/react-native';
import { Suspense, startTransition, use } from 'react';
import { Text } from 'react-native';
import { notify } from '@/state/core/notify';
import type { Topic } from '@/state/core/topics';
import { useTopics } from './useTopics';

let text = '';

function Shown({ topics }: { topics: Topic[] }) {
  useTopics(...topics);
  return <Text>{text}</Text>;
}

function ChangesText() {
  if (text === 'old') {
    text = 'new';
    notify('dropupBox');
  }
  return null;
}

const change = (to: string, topic: Topic) =>
  act(() => {
    text = to;
    notify(topic);
  });

test('a component re-renders for each topic that it names now, and for "ALL_FIELDS"', () => {
  text = 'first';
  const { rerender, unmount } = render(<Shown topics={['dropupBox', 'Page was changed']} />);
  for (const topic of ['dropupBox', 'Page was changed', 'ALL_FIELDS'] as const) {
    change(topic, topic);
    screen.getByText(topic);
  }
  rerender(<Shown topics={['Keyboard toggle']} />);
  change('too late', 'dropupBox');
  expect(screen.queryByText('too late')).toBeNull();
  change('in time', 'Keyboard toggle');
  screen.getByText('in time');
  unmount();
  expect(globalThis.eventListeners.get('Keyboard toggle')).toEqual([]);
});

test('a change between the first render and the subscription is shown', () => {
  text = 'old';
  render(
    <>
      <Shown topics={['dropupBox']} />
      <ChangesText />
    </>,
  );
  screen.getByText('new');
});

const loading = new Promise<string>(() => {});

function Loading() {
  useTopics('dropupBox');
  return <Text>{text === 'loading' ? use(loading) : text}</Text>;
}

test('a notification in a transition re-renders as part of it, so that nothing waits for it', async () => {
  text = 'old';
  render(
    <Suspense>
      <Loading />
    </Suspense>,
  );
  text = 'loading';
  await act(async () => startTransition(() => notify('dropupBox')));
  expect(screen.toJSON()).toMatchObject({ children: ['old'] });
});
