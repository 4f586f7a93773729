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
  // Loaded only when there is something to verify: making its tables takes time that the start doesn't have
  const { ed25519 } = require('@noble/curves/ed25519') as typeof import('@noble/curves/ed25519');
  try {
    const bytes = Uint8Array.from(atob(signature), (character) => character.charCodeAt(0));
    return ed25519.verify(bytes, new TextEncoder().encode(text), publicKey);
  } catch {
    return false;
  }
}
