import { build } from '@/platform/device/build';
import { isRecord } from '@/state/basics/isRecord';
import { setItem } from '@/state/storage/keyValueStore';
import { readDevItem } from './createStoredToggle';

export const DEV_STATE_VARS_ASYNC_STORAGE_KEY = 'devStateVarsAsyncStorage_v1';

type DevVars = Record<string, unknown>;

/** Developer variables, and results of developer tools. */
export class DevState {
  videoId_sortNum: Record<string, number> = {};
  tag_luSet: Record<string, Set<string>> = {};
  [variable: string]: unknown;
}

function readStoredVars(): DevVars {
  try {
    const stored: unknown = JSON.parse(readDevItem(DEV_STATE_VARS_ASYNC_STORAGE_KEY) ?? '{}');
    return isRecord(stored) ? stored : {};
  } catch {
    return {};
  }
}

/** Starts with the stored variables. */
export const dState: DevState = Object.assign(new DevState(), readStoredVars());
globalThis.dState = dState;

/** Sets and stores a variable. */
export function setPermDevVar(name: string, value: unknown): Promise<null> {
  if (!name) throw new Error('e6d534f66b');
  return setPermDevVars({ [name]: value });
}

export function setPermDevVars(vars: DevVars): Promise<null> {
  if (!vars) throw new Error('129a427a86');
  if (typeof vars !== 'object') throw new Error('f3e58d789e');
  updateDevStateVars(vars);
  return saveDevStateVarsAsyncStorage(vars);
}

/** Sets variables until the app closes. */
export function updateDevStateVars(vars: DevVars): void {
  if (build.isDev) {
    if (vars instanceof DevState) throw new Error('b6f36a0c97');
    if (!isRecord(vars)) throw new Error('cfc98b7b0b');
  }
  Object.assign(dState, vars);
}

/** Stores the given variables, and the current values of those stored before. */
export async function saveDevStateVarsAsyncStorage(vars: DevVars): Promise<null> {
  if (Array.isArray(vars)) throw new Error('ea0a6d5e3b');
  globalThis.devStateVarsAsyncStorage ??= readStoredVars();
  const stored = globalThis.devStateVarsAsyncStorage;
  Object.assign(dState, vars);
  Object.assign(stored, vars);
  for (const name of Object.keys(stored)) stored[name] = dState[name];
  setItem(DEV_STATE_VARS_ASYNC_STORAGE_KEY, JSON.stringify(stored));
  return null;
}
