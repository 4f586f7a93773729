import { type OlderStore, olderStore } from '@/platform/storage/olderStore';
import { getItem, removeItem, setItem } from './keyValueStore';

const TRANSFER_DONE_KEY = 'MMKV_MIGRATION_COMPLETE';

export type TransferResult =
  | { outcome: 'skipped-web' | 'skipped-already-done' }
  | { outcome: 'migrated-no-keys'; keyCount: 0 }
  | { outcome: 'migrated'; keyCount: number; successCount: number; errorCount: number };

/** Moves texts from the store of earlier versions, once per installation. Retries failed ones at the next start. */
export async function transferToMmkv(source: OlderStore | null = olderStore): Promise<TransferResult> {
  if (!source) return { outcome: 'skipped-web' };
  if (getItem(TRANSFER_DONE_KEY) === 'true') {
    console.log('Stored data was carried over before');
    return { outcome: 'skipped-already-done' };
  }
  const keys = await source.getAllKeys();
  if (keys.length === 0) {
    setItem(TRANSFER_DONE_KEY, true);
    return { outcome: 'migrated-no-keys', keyCount: 0 };
  }
  let successCount = 0;
  let errorCount = 0;
  for (const [key, text] of await source.getAll(keys)) {
    // The app has written a newer text since a failed transfer
    if (!key || !text || getItem(key) !== null) continue;
    if (await transferKey(source, key, text)) successCount++;
    else errorCount++;
  }
  console.log(`Carried over ${successCount} stored texts, ${errorCount} failed`);
  if (errorCount === 0) setItem(TRANSFER_DONE_KEY, true);
  return { outcome: 'migrated', keyCount: keys.length, successCount, errorCount };
}

async function transferKey(source: OlderStore, key: string, text: string): Promise<boolean> {
  try {
    setItem(key, text);
    if (getItem(key) === text) {
      await source.remove(key);
      return true;
    }
    console.warn(`MMKV verification failed for key: ${key}`);
    removeItem(key);
  } catch (error) {
    console.error(`Could not carry over ${key}`, error);
  }
  return false;
}
