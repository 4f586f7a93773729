import { ed25519 } from '@noble/curves/ed25519';
import { build } from '@/platform/device/build';
import { buildSettings } from './buildSettings';
import { addEvals, doEval, evalsObj } from './evalsObj';
import { prodWrap } from './prodWrap';
import { loadHookVerifier } from './verifyHookSignature';

const privateKey = ed25519.utils.randomPrivateKey();
const sign = (text: string) =>
  Buffer.from(ed25519.sign(new TextEncoder().encode(text), privateKey)).toString('base64');

beforeAll(loadHookVerifier);

beforeEach(() => {
  evalsObj.funs.clear();
  buildSettings.hookVerificationKey = Buffer.from(ed25519.getPublicKey(privateKey)).toString('hex');
  jest.spyOn(globalThis, 'report').mockResolvedValue();
});

test('hook code runs only with a signature for exactly its text', () => {
  const text = '\n\n(size, args) => size * 2';
  addEvals({ fs: text }, { fs: sign(text) });
  expect(doEval('fs', 8)).toBe(16);

  addEvals({ fs: '() => "evil"', trans: '() => "evil"' }, { fs: sign(text), trans: undefined });
  expect(doEval('fs', 8)).toBe(16);
  expect(doEval('trans', 'Hello')).toBeUndefined();
});

test('without a key in the app no hook code runs', () => {
  buildSettings.hookVerificationKey = '';
  const text = '() => 1';
  addEvals({ fs: text }, { fs: sign(text) });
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
