import type { LanguageUnit } from '@/state/content/LanguageUnit';
import { gState } from '@/state/core/gState';
import { settings } from '@/state/core/settings';
import type { AssetType } from '@/state/core/signAssetTypes';
import { getErrorText } from '@/state/logging/getErrorText';

const MOST_ATTEMPTS = 100;
const MOST_TEXTS = 30;

/** One call of `loadLuAsset`. */
export interface LoadAttempt {
  ms: number;
  assetType: AssetType;
  luOrVideoId: LanguageUnit | string;
  status: 'active' | 'skipped' | 'success' | 'error';
  filePath: string;
  fileUrl: string;
  error: string;
  log: string[];
}

/** Statistics of the downloads, for developers. The newest attempt comes first. */
export interface LuAssetLoadingDebug {
  attempts: LoadAttempt[];
  started: number;
  success: number;
  skipped: number;
  failed: number;
  lastError?: string;
  lastErrorMs?: number;
}

/** Returns the statistics. Checks them, because hook code and developers' pages can change them. */
function getDebug(): LuAssetLoadingDebug {
  const found = gState.luAssetLoadingDebug;
  const debug = (typeof found === 'object' && found !== null ? found : {}) as LuAssetLoadingDebug;
  if (!Array.isArray(debug.attempts)) debug.attempts = [];
  for (const count of ['started', 'success', 'skipped', 'failed'] as const) debug[count] ||= 0;
  gState.luAssetLoadingDebug = debug;
  return debug;
}

export function openAttempt(assetType: AssetType, luOrVideoId: LanguageUnit | string) {
  const entry: LoadAttempt = {
    ms: Date.now(),
    assetType,
    luOrVideoId,
    status: 'active',
    filePath: '',
    fileUrl: '',
    error: '',
    log: ['created'],
  };
  const debug = getDebug();
  debug.attempts = [entry, ...debug.attempts].slice(0, MOST_ATTEMPTS);
  debug.started++;

  const id = typeof luOrVideoId === 'string' ? luOrVideoId : luOrVideoId.id;
  const note = (text: string): void => {
    if (!settings.clLoadLuAssetVerbose && !settings.clSignLoad) return;
    entry.log = [...entry.log, text].slice(-MOST_TEXTS);
    console.log(`[loadLuAsset] ${assetType} ${id} | ${text}`);
  };
  return {
    entry,
    note,
    skip(reason: string): void {
      entry.status = 'skipped';
      getDebug().skipped++;
      note(reason);
    },
    succeed(): void {
      entry.status = 'success';
      getDebug().success++;
      note('done');
    },
    fail(error: unknown): void {
      entry.status = 'error';
      entry.error = getErrorText(error);
      const counts = getDebug();
      counts.failed++;
      counts.lastError = entry.error || 'Unknown';
      counts.lastErrorMs = Date.now();
      note(`error: ${entry.error}`);
    },
  };
}
