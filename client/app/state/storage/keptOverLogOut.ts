import type { UnknownRecord } from '@/state/basics/isRecord';
import { gState } from '@/state/core/gState';
import { getItem, multiRemove, removeItem, setItem } from './keyValueStore';
import { makeRoom } from './makeRoom';

type Name = 'unsentProgress' | 'unsentCollections';

/** The log-ins that have kept something last. What they kept is for the next one: their own log-out is still under way. */
const keepers = new Map<Name, string | null>();

/**
 * At a start with an expired log-in, only the stored user info still tells whose progress this is, and when that was
 * never fetched, the address with which they logged in. The address comes first: a server that has lost its database
 * gives the learner another id.
 */
export function getUserIds(): string[] {
  const { userId, userEmail, userPhoneNumber, emailGivenInAuthFlow } = gState;
  const stored = readStoredUserInfo();
  const ids = [
    userEmail ?? stored.email ?? emailGivenInAuthFlow,
    userId ?? stored.userId,
    userPhoneNumber ?? stored.phoneNumber,
  ];
  return ids.filter(Boolean).map((id) => String(id).toLowerCase());
}

function readStoredUserInfo(): UnknownRecord {
  try {
    return JSON.parse(getItem('userInfoObjectStr') ?? '') ?? {};
  } catch {
    return {};
  }
}

/**
 * Where things of this learner wait. Where nothing tells whose they are, they wait for whoever logs in next, as everything
 * does that was learned without a log-in.
 */
function getKeys(name: Name): string[] {
  return [...getUserIds(), ''].map((id) => `${name}_${id}`);
}

/**
 * Keeps records on the device, over a log-out, until the same learner logs in again. On a full device they take the place
 * of what can be fetched again, and of the texts under the given keys. Fails when that is not enough.
 */
export async function keepOverLogOut(name: Name, records: object[], replacedKeys: string[]): Promise<void> {
  const key = getKeys(name)[0]!;
  const text = JSON.stringify(records);
  keepers.set(name, gState.authToken);
  try {
    setItem(key, text);
  } catch {
    await makeRoom();
    storeInPlaceOf(replacedKeys, key, text);
  }
}

function storeInPlaceOf(replacedKeys: string[], key: string, text: string): void {
  const replaced = replacedKeys.map((replacedKey) => [replacedKey, getItem(replacedKey)] as const);
  multiRemove(replacedKeys);
  try {
    setItem(key, text);
  } catch (error) {
    for (const [replacedKey, earlier] of replaced) if (earlier !== null) setItem(replacedKey, earlier);
    throw error;
  }
}

/** Hands what was kept for this learner to `take`, which tells whether it is stored elsewhere by now. */
export function takeBackKept(name: Name, take: (records: UnknownRecord[]) => boolean): void {
  if (keepers.get(name) === gState.authToken) return;
  for (const key of getKeys(name)) {
    const records = readKept(key);
    if (records.length === 0 || take(records)) removeItem(key);
  }
}

function readKept(key: string): UnknownRecord[] {
  const text = getItem(key);
  if (!text) return [];
  try {
    const records = JSON.parse(text);
    if (Array.isArray(records)) return records;
    throw new Error('What was kept is no list');
  } catch (error) {
    report('readKept', error);
    setItem(`${key}_unreadable`, text);
    return [];
  }
}
