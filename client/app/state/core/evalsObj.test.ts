import { ed25519 } from '@noble/curves/ed25519';
import { build } from '@/platform/device/build';
import { textStore } from '@/platform/storage/textStore';
import { signHooks } from '../../../../tools/signHooks';
import { buildSettings } from './buildSettings';
import { addEvals, doEval, evalsObj } from './evalsObj';
import { gState, State } from './gState';
import { prodWrap } from './prodWrap';
import { loadHookVerifier } from './verifyHookSignature';

const privateKey = Buffer.from(ed25519.utils.randomPrivateKey()).toString('hex');
const add = (codeByName: Record<string, string>, signedAtMs?: number) =>
  addEvals(codeByName, signHooks(codeByName, privateKey, signedAtMs));

beforeAll(loadHookVerifier);

beforeEach(() => {
  evalsObj.funs.clear();
  for (const key of textStore.keys()) textStore.remove(key);
  buildSettings.hookVerificationKey = Buffer.from(ed25519.getPublicKey(privateKey)).toString('hex');
  jest.spyOn(globalThis, 'report').mockResolvedValue();
});

test('hook code runs only with a signature for exactly its text and its hook', () => {
  const code = '\n\n(size, args) => size * 2';
  const signatures = signHooks({ fs: code }, privateKey);
  addEvals({ fs: code }, signatures);
  expect(doEval('fs', 8)).toBe(16);

  addEvals({ fs: '() => "evil"', trans: '() => "evil"' }, signatures);
  addEvals({ trans: code }, { trans: signatures.fs });
  expect(doEval('fs', 8)).toBe(16);
  expect(doEval('trans', 'Hello')).toBeUndefined();
});

test('code that newer code has replaced does not come back, also after a new start', () => {
  add({ fs: '() => "new"' }, 2000);
  add({ fs: '() => "old"', trans: '() => "other hook"' }, 1000);
  expect([doEval('fs'), doEval('trans')]).toEqual(['new', 'other hook']);
  evalsObj.funs.clear();
  Object.assign(gState, new State());
  add({ fs: '() => "old"' }, 1000);
  expect(doEval('fs')).toBeUndefined();
  add({ fs: '() => "new"' }, 2000);
  expect(doEval('fs')).toBe('new');
});

test('without a key in the app no hook code runs', () => {
  buildSettings.hookVerificationKey = '';
  add({ fs: '() => 1' });
  expect(doEval('fs', 8)).toBeUndefined();
});

test('a hook without a true argument gets the shared arguments first', () => {
  evalsObj.addStandardArg('answer', 42);
  addEvals({ fs: (args: { answer: number }) => args.answer });
  expect(doEval('fs', 0)).toBe(42);
});

test('a guarded step that fails is reported and the app goes on; in development it surfaces', async () => {
  const failing = () => {
    throw new Error('broken');
  };
  expect(prodWrap(failing, 'some step')).toBeUndefined();
  await expect(prodWrap(async () => failing(), 'later step')).resolves.toBeUndefined();
  expect(report).toHaveBeenNthCalledWith(1, 'some step', new Error('broken'));
  expect(report).toHaveBeenNthCalledWith(2, 'later step', new Error('broken'));
  expect(globalThis.lastProdWrap).toBe('later step');

  build.isDev = true;
  expect(() => prodWrap(failing, 'some step')).toThrow('broken');
  build.isDev = false;
});
