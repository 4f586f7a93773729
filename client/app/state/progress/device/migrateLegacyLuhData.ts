import { gState } from '@/state/core/gState';
import { getItem, setItem } from '@/state/storage/keyValueStore';
import { saveUserObjectsToAsyncStorageInABit } from './saveUserObjectsToAsyncStorageInABit';

const HISTORIES_MIGRATED_KEY = 'luhLegacyDataMigrated';

/** Saves histories of earlier versions in their new form. Loading has converted them already. */
export function migrateLegacyLuhData(): void {
  if (getItem(HISTORIES_MIGRATED_KEY)) return;
  const count = gState.languageUnitHistoryObjects.length;
  if (count > 0) saveUserObjectsToAsyncStorageInABit(true);
  setItem(HISTORIES_MIGRATED_KEY, 'true');
  if (count > 0) console.log(`migrateLegacyLuhData: persisted ${count} LUHs`);
}
