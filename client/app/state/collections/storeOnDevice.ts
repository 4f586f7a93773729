import { setItem } from '@/state/storage/keyValueStore';

/** A full device shall not keep a change from the screen and from the server. Gives whether the text is stored. */
export function storeOnDevice(key: string, text: string): boolean {
  try {
    setItem(key, text);
    return true;
  } catch (error) {
    report('storeOnDevice', error);
    return false;
  }
}
