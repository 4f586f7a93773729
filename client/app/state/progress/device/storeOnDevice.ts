import { setItem } from '@/state/storage/keyValueStore';
import { freeStorage } from './freeStorage';

/**
 * Stores a text, after freeing storage if the device is full. Returns whether it is stored. Never throws, so that a
 * change still reaches the screen and the server.
 */
export function storeOnDevice(key: string, text: string): boolean {
  if (tryToStore(key, text)) return true;
  // Frees most storage synchronously; sign videos follow later
  freeStorage();
  return tryToStore(key, text);
}

function tryToStore(key: string, text: string): boolean {
  try {
    setItem(key, text);
    return true;
  } catch (error) {
    report('storeOnDevice', error);
    return false;
  }
}
