import { gState } from '@/state/core/gState';
import { settings } from '@/state/core/settings';
import { addDevNotifyHook, devNotify, devSub } from './devNotify';
import { closeDevPopup, getActiveDevPopup, openDevPopup } from './devPopup';

const preview = { title: 'Sign', render: () => null, screenBoxPreview: { page: 'LessonPage' } };

test('a preview shows signs whatever the settings say, and restores the settings', () => {
  settings.dontShowSignVideos = true;
  const onClose = jest.fn();
  openDevPopup(preview);
  openDevPopup({ ...preview, onClose });
  expect([settings.dontShowSignVideos, gState.dropupContent !== null]).toEqual([false, true]);
  closeDevPopup();
  closeDevPopup();
  expect([settings.dontShowSignVideos, gState.dropupContent, getActiveDevPopup()]).toEqual([
    true,
    null,
    null,
  ]);
  expect(onClose).toHaveBeenCalledTimes(1);
  openDevPopup({ ...preview, onClose });
  openDevPopup();
  expect([getActiveDevPopup(), gState.dropupContent, settings.dontShowSignVideos]).toEqual([
    null,
    null,
    true,
  ]);
  expect(onClose).toHaveBeenCalledTimes(1);
});

test("a listener that throws doesn't stop the others, also while rendering is off", () => {
  jest.spyOn(console, 'error').mockImplementation(() => {});
  settings.dontUpdateScreen = true;
  const heard: string[] = [];
  addDevNotifyHook(() => {
    throw new Error('deaf');
  });
  devSub('a', (topic, payload) => heard.push(`${topic}${payload}`));
  devSub('ALL_FIELDS', (topic) => heard.push(topic));
  devNotify('');
  devNotify('a', 1);
  devNotify('b');
  settings.dontUpdateScreen = false;
  expect(heard).toEqual(['a1', 'a', 'b']);
  expect([globalThis.devNotify1, globalThis.devNotify2]).toEqual(['b', 'a']);
});
