import type * as Build from '@/platform/device/build';
import type * as Store from '@/state/storage/keyValueStore';
import type * as DState from './dState';

const KEY = 'devStateVarsAsyncStorage_v1';

/** Starts the app with this text in its store. */
function startAgain(stored: string): typeof Store & typeof DState & typeof Build {
  globalThis.devStateVarsAsyncStorage = undefined;
  jest.resetModules();
  const store: typeof Store = require('@/state/storage/keyValueStore');
  store.setItem(KEY, stored);
  return { ...store, ...require('@/platform/device/build'), ...require('./dState') };
}

test('stored variables are restored, and a new one does not replace them', async () => {
  const { dState, setPermDevVar, getItem } = startAgain('{"isShown":true}');
  expect(dState.isShown).toBe(true);
  await setPermDevVar('count', 1);
  expect(JSON.parse(getItem(KEY)!)).toEqual({ isShown: true, count: 1 });
});

test('a broken text counts as empty, and values other than records are refused', async () => {
  const { build, setPermDevVar, setPermDevVars, getItem } = startAgain('{"isSho');
  expect(() => setPermDevVar('', true)).toThrow('e6d534f66b');
  expect(() => setPermDevVars(null as never)).toThrow('129a427a86');
  expect(() => setPermDevVars('x' as never)).toThrow('f3e58d789e');
  await expect(setPermDevVars([1] as never)).rejects.toThrow('ea0a6d5e3b');
  build.isDev = true;
  expect(() => setPermDevVars([1] as never)).toThrow('cfc98b7b0b');
  build.isDev = false;
  await setPermDevVar('count', 1);
  expect(getItem(KEY)).toBe('{"count":1}');
});
