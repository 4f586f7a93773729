import { setItem } from '@/state/storage/keyValueStore';

/** A full device shall not keep a change from the screen and from the server. */
export function storeOnDevice(key: string, text: string): void {
  try {
    setItem(key, text);
  } catch (error) {
    report('storeOnDevice', error);
  }
}
