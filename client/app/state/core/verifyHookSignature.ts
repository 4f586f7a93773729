import { buildSettings } from './buildSettings';

let verifier: typeof import('@noble/curves/ed25519').ed25519 | undefined;

/** To be awaited before signatures are checked. Few servers send any, so nobody else loads it. */
export async function loadHookVerifier(): Promise<void> {
  verifier ??= (await import('@noble/curves/ed25519')).ed25519;
}

/** What the developers sign: the code, for which hook it is, and when (epoch milliseconds). */
export const getSignedText = (name: string, code: string, signedAtMs: number): string =>
  JSON.stringify([name, code, signedAtMs]);

/**
 * When the code was signed (Ed25519) for the hook of that name with the developers' key; null when it wasn't. A
 * signature reads "1767225600000 base64". Without a public key nothing verifies.
 */
export function getSigningTime(
  name: string,
  code: string,
  signature: unknown,
  publicKey = buildSettings.hookVerificationKey,
): number | null {
  if (!verifier || !publicKey || typeof signature !== 'string') return null;
  try {
    const [time, base64 = ''] = signature.split(' ');
    const signedAtMs = Number(time);
    const bytes = Uint8Array.from(atob(base64), (character) => character.charCodeAt(0));
    const text = new TextEncoder().encode(getSignedText(name, code, signedAtMs));
    return verifier.verify(bytes, text, publicKey) ? signedAtMs : null;
  } catch {
    return null;
  }
}
