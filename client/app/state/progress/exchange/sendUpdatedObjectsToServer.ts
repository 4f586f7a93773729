import { build } from '@/platform/device/build';
import { HttpError, request } from '@/platform/outside/http';
import { isRecord } from '@/state/basics/isRecord';
import { gState } from '@/state/core/gState';
import { trackObj } from '@/state/logging/trackObj';
import { getIfSavingIsOff } from '@/state/progress/getIfSavingIsOff';
import { Stats } from '@/state/progress/records/Stats';
import { getStorableObjectById, type StorableObject } from '@/state/progress/records/userObjects';
import { rememberLogIn } from '@/state/progress/rememberLogIn';
import { userIsLoggedIn } from '@/state/progress/userIsLoggedIn';
import { getApiRoot } from './getApiRoot';
import { updateHistoriesVersion } from './historiesVersion';
import {
  isPushQueued,
  removeFromStoredQueue,
  specifyThatObjectsShouldBeUpdatedToServer,
  startSending,
} from './pushQueue';
import { startSendingStats } from './statsOnServer';

const DELAY_MS = 500;
const MS_BETWEEN_QUEUED_OBJECTS = 200;
/** Limits the requests after a year without a profile, with thousands of objects: each request then sends several. */
const MOST_REQUESTS_FOR_QUEUE = 50;

const codesOfObjectsWithoutId = {
  LessonHistory: '43e7801b73',
  LanguageUnitHistory: '5cd673e761',
  Stats: '11dae8b31d',
};

/** Objects to send, by token and ids. */
const pending = new Map<string, StorableObject[]>();
/** Keys of queued objects that are already scheduled, by token and ids. */
const planned = new Set<string>();
/** Set when a push got no valid answer. Later pushes then wait. */
let serverIsOutOfReach = false;
let latestPush = Promise.resolve(true);

/** Sends the objects soon. Several saves of the same objects end in one request. */
export function sendUpdatedObjectsToServerInABit(objects: StorableObject[], immediately = false): void {
  if (!Array.isArray(objects)) throw new Error('526274860c');
  const requestId = [gState.authToken, ...objects.map((object) => object.getId())].join('|');
  const wasPending = pending.has(requestId);
  pending.set(requestId, objects);
  if (wasPending) return;
  const logInHolds = rememberLogIn();
  const send = () => {
    const latest = pending.get(requestId);
    pending.delete(requestId);
    if (latest && logInHolds()) sendUpdatedObjectsToServer(latest);
  };
  if (immediately) send();
  else setTimeout(send, DELAY_MS);
}

export async function sendUpdatedObjectsToServer(objects: StorableObject[]): Promise<boolean> {
  try {
    if (!userIsLoggedIn()) throw new Error('5bae016efa');
    if (getIfSavingIsOff()) return false;
    if (!gState.serverObjCallSucceeded) {
      console.log('Not updating server since !gState.serverStatsObjCallSucceeded');
      specifyThatObjectsShouldBeUpdatedToServer(objects);
      return false;
    }
    objects.forEach(checkObject);
    if (!gState.authToken) throw new Error('0c7566a560');
    return await pushObjects(objects);
  } catch (error) {
    console.log(objects, error);
    report('sendUpdatedObjectsToServer', error);
    return false;
  }
}

function checkObject(object: StorableObject): void {
  const codeWithoutId = codesOfObjectsWithoutId[object.objectType];
  if (!codeWithoutId) throw new Error('ad9505e630');
  if (typeof object.getId !== 'function') throw new Error(codeWithoutId);
}

/**
 * Sends objects in their state when the request starts. Returns whether the server has confirmed them; until then they
 * stay in the queue. Runs one push at a time, so that the versions in the replies reveal pushes of other devices.
 */
export function pushObjects(objects: StorableObject[]): Promise<boolean> {
  const logInHolds = rememberLogIn();
  latestPush = latestPush.then(() => logInHolds() && push(objects));
  return latestPush;
}

async function push(objects: StorableObject[]): Promise<boolean> {
  const logInHolds = rememberLogIn();
  const takeOffQueue = startSending(objects);
  const url = `${getApiRoot()}/updateObjects`;
  trackObj.IN('sendUpdatedObjectsToServer');
  try {
    await send(url, objects);
    if (!logInHolds()) return false;
    takeOffQueue();
    removeFromStoredQueue(objects);
    if (serverIsOutOfReach) dealWithObjectsToBePushedToServerLater();
    return true;
  } catch (error) {
    if (!logInHolds()) return false;
    serverIsOutOfReach = !getIfRefused(error);
    if (build.isDev) {
      console.log(`FAILED to save to server (${url}): ${objects.map((object) => object.getId()).join(', ')}`);
    }
    specifyThatObjectsShouldBeUpdatedToServer(objects);
    report(`sendUpdatedObjectsToServer, ${url}`, error);
    return false;
  } finally {
    trackObj.OUT('sendUpdatedObjectsToServer');
  }
}

/** Throws unless the server confirms the objects. Of the statistics, sends only what the server lacks. */
async function send(url: string, objects: StorableObject[]): Promise<void> {
  const logInHolds = rememberLogIn();
  const stats = objects.find((object) => object instanceof Stats);
  const sentStats = stats && startSendingStats(stats);
  const reply = await request(url, {
    method: 'POST',
    headers: { 'x-auth': gState.authToken ?? '' },
    body: {
      objectsToStore: objects.map((object) => (object === stats ? sentStats!.record : object)),
      tellVersions: true,
    },
  });
  // Servers without versions answer "Success" and get whole objects
  if (!logInHolds() || reply === 'Success') return;
  const { stats: stepsOfStats, histories } = isRecord(reply) ? reply : {};
  if (!Array.isArray(stepsOfStats) || !Array.isArray(histories))
    throw new Error(`The server answered ${JSON.stringify(reply)?.slice(0, 200)}`);
  updateHistoriesVersion(histories);
  if (sentStats && !sentStats.hear(stepsOfStats)) await send(url, [stats!]);
}

/** Returns whether the server refused this push. It may accept the next one. */
function getIfRefused(error: unknown): boolean {
  return error instanceof HttpError && error.status !== undefined && error.status < 500;
}

/** Sends the whole queue, one request at a time. */
export function dealWithObjectsToBePushedToServerLater(): void {
  try {
    if (!userIsLoggedIn()) throw new Error('a39817ab29');
    serverIsOutOfReach = false;
    const ids = Object.keys(gState.objectsToBePushedToServer).filter((id) => !planned.has(getTurn(id)));
    const found = ids.filter((id) => getStorableObjectById(id));
    planToSend(found, Math.ceil(found.length / MOST_REQUESTS_FOR_QUEUE));
    const notFound = ids.filter((id) => !found.includes(id));
    if (notFound.length > 0) console.log(`Dl-objs-pshd-srvr-lts not found: ${notFound.join(' ')}`);
  } catch (error) {
    report('dealWithObjectsToBePushedToServerLater', error);
  }
}

function getTurn(id: string): string {
  return `${gState.authToken}|${id}`;
}

function planToSend(ids: string[], countAtOnce: number): void {
  const logInHolds = rememberLogIn();
  const sendSome = async (some: string[]) => {
    for (const id of some) planned.delete(getTurn(id));
    if (serverIsOutOfReach || !logInHolds()) return;
    const objects = some
      .filter(isPushQueued)
      .map(getStorableObjectById)
      .filter((object) => object !== null);
    if (objects.length === 0 || (await sendUpdatedObjectsToServer(objects))) return;
    // One broken object may be why the server refuses the others
    if (objects.length > 1 && !serverIsOutOfReach && logInHolds()) planToSend(some, 1);
  };
  for (const id of ids) planned.add(getTurn(id));
  for (let start = 0; start < ids.length; start += countAtOnce) {
    const some = ids.slice(start, start + countAtOnce);
    setTimeout(() => sendSome(some), (start / countAtOnce) * MS_BETWEEN_QUEUED_OBJECTS);
  }
}
