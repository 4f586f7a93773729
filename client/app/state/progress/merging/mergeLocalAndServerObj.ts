import { build } from '@/platform/device/build';
import { gState } from '@/state/core/gState';
import { mergeCopies } from './mergeCopies';
import type { Merge } from './mergeRules';

/** Merges another copy into the live object, and sets the flags of `gState` for copies that were behind. */
export function mergeLocalAndServerObj<Local extends object>(
  localObj: Local | null | undefined,
  serverObj: object | null | undefined,
): Local {
  const merge: Merge = {};
  try {
    const merged = mergeCopies(localObj, serverObj, merge);
    if (build.isDev) reportCircle(merged);
    return merged;
  } catch (error) {
    if (build.isDev) throw error;
    report('mergeLocalAndServerObj', error);
    return localObj as Local;
  } finally {
    if (merge.localWasBehind) gState.localObjWasBehind = true;
    if (merge.serverWasBehind) gState.serverObjWasBehind = true;
  }
}

function reportCircle(merged: object): void {
  try {
    JSON.stringify(merged);
  } catch (error) {
    report('obj found to be circular', error);
  }
}
