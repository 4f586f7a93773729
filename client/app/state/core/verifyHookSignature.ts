import { ed25519 } from '@noble/curves/ed25519';
import { buildSettings } from './buildSettings';

/**
 * True when the signature (base64, Ed25519) was made over exactly this text with the makers' key. Without a public key
 * nothing verifies.
 */
export function verifyHookSignature(
  text: string,
  signature: unknown,
  publicKey = buildSettings.hookVerificationKey,
): boolean {
  if (!publicKey || typeof signature !== 'string') return false;
  try {
    const bytes = Uint8Array.from(atob(signature), (character) => character.charCodeAt(0));
    return ed25519.verify(bytes, new TextEncoder().encode(text), publicKey);
  } catch {
    return false;
  }
}
