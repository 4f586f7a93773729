import { addNotifyHook, notify, removeNotifyHook, sub, unsub } from './notify';
import { settings } from './settings';

const calls: string[] = [];
const first = () => calls.push('first');
const second = () => calls.push('second');

beforeEach(() => {
  calls.length = 0;
});

test('listeners that are removed or added during a notification are called', () => {
  const late = () => calls.push('late');
  const changesTheList = () => {
    sub('Page was changed', late);
    unsub('Page was changed', second);
  };
  sub('Page was changed', changesTheList);
  sub('Page was changed', second);
  notify('Page was changed');
  expect(calls).toEqual(['second', 'late']);
  unsub('Page was changed', changesTheList);
  unsub('Page was changed', late);
  notify('Page was changed');
  expect(calls).toEqual(['second', 'late']);
});

test('"ALL_FIELDS" calls a listener once for each of its topics', () => {
  sub('Page update', first);
  sub('dropupBox', first);
  notify('ALL_FIELDS');
  expect(calls).toEqual(['first', 'first']);
  unsub('Page update', first);
  unsub('dropupBox', first);
});

test('without a screen to update, hooks still see the topic and listeners stay quiet', () => {
  const hook = (topic: string) => calls.push(topic);
  addNotifyHook(hook);
  sub('Entered lesson', first);
  settings.dontUpdateScreen = true;
  notify('Entered lesson');
  delete settings.dontUpdateScreen;
  removeNotifyHook(hook);
  unsub('Entered lesson', first);
  expect(calls).toEqual(['Entered lesson']);
  expect(globalThis.notify1).toBe('Entered lesson');
});
