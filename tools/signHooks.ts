import { ed25519 } from '@noble/curves/ed25519';
import { getSignedText } from '@/state/core/verifyHookSignature';

/** Signs hook code. Returns the signatures by the names of the hooks. The private key is hexadecimal. */
export function signHooks(codeByName: Record<string, string>, privateKey: string, signedAtMs = Date.now()) {
  const sign = (name: string, code: string) => {
    const text = new TextEncoder().encode(getSignedText(name, code, signedAtMs));
    return `${signedAtMs} ${Buffer.from(ed25519.sign(text, privateKey)).toString('base64')}`;
  };
  return Object.fromEntries(Object.entries(codeByName).map(([name, code]) => [name, sign(name, code)]));
}
