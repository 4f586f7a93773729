import { buildSettings } from './buildSettings';

let verifier: typeof import('@noble/curves/ed25519').ed25519 | undefined;

/** To be awaited before signatures are checked. Few servers send any, so nobody else loads it. */
export async function loadHookVerifier(): Promise<void> {
  verifier ??= (await import('@noble/curves/ed25519')).ed25519;
}

/**
 * True when the signature (base64, Ed25519) was made over exactly this text with the makers' key. Without a public key
 * nothing verifies.
 */
export function verifyHookSignature(
  text: string,
  signature: unknown,
  publicKey = buildSettings.hookVerificationKey,
): boolean {
  if (!verifier || !publicKey || typeof signature !== 'string') return false;
  try {
    const bytes = Uint8Array.from(atob(signature), (character) => character.charCodeAt(0));
    return verifier.verify(bytes, new TextEncoder().encode(text), publicKey);
  } catch {
    return false;
  }
}
