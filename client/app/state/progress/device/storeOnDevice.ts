import { setItem } from '@/state/storage/keyValueStore';
import { makeRoom } from './makeRoom';

/** A full device shall not keep a change from the screen and from the server. Gives whether the text is stored. */
export function storeOnDevice(key: string, text: string): boolean {
  if (tryToStore(key, text)) return true;
  // What can be fetched again is gone when this returns. Sign videos go a little later
  makeRoom();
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
