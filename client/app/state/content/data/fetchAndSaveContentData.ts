import { afterInteractions } from '@/platform/device/afterInteractions';
import { build } from '@/platform/device/build';
import { request } from '@/platform/outside/http';
import { isRecord } from '@/state/basics/isRecord';
import { getCourse } from '@/state/content/getCourse';
import {
  buildSignTable,
  forgetLanguageUnits,
  getLUs,
  renewLanguageUnitsInState,
} from '@/state/content/languageUnits';
import { abParams } from '@/state/core/abParams';
import { addArgs, addEvals, addStandardArg, doEval } from '@/state/core/evalsObj';
import { gState } from '@/state/core/gState';
import { notify, sub } from '@/state/core/notify';
import { getServerRoot } from '@/state/core/serverRoot';
import { settings } from '@/state/core/settings';
import { loadHookVerifier } from '@/state/core/verifyHookSignature';
import { logInitToLogPage } from '@/state/logging/logInitToLogPage';
import { buildCourseOfServer } from './buildCourse';
import { builtInContent } from './builtInContent';
import type { ContentData } from './contentRecords';
import { getContentData } from './getContentData';
import { applyServerPatches, serverPatchFuns } from './serverPatches';
import {
  getIfContentIsStored,
  ignoreBecauseOfCountry,
  isContentData,
  readStoredPatches,
  storeContent,
  storePatches,
} from './storedContent';
import { writeContent } from './writeContent';

/** How long the start of the app waits for the server. */
const MAX_WAIT_MS = 3000;
/** A whole course takes its time over a slow connection. One that comes late is good for the next start. */
const REQUEST_TIMEOUT_MS = 60_000;

/** What the server can send at the start of the app. All of it can be missing. */
interface Reply {
  contentData?: unknown;
  /** Groups of interface texts that replace those of the app. */
  transOverwrites?: unknown;
  settingsOverwrite?: unknown;
  /** Hook code by hook name. With it, even without a hook, fresh content is taken into use at once. */
  evalsByKey?: unknown;
  evalSignaturesByKey?: unknown;
  serverPatches?: unknown;
}

interface Question {
  sentAt: number;
  reply: Promise<unknown>;
}

let earlyQuestion: Question | undefined;

/** The answer takes a while, and the app has much to do until it needs it. */
export function askServerAhead(): void {
  earlyQuestion ??= ask();
  earlyQuestion.reply.catch(() => {});
}

function ask(): Question {
  const send = async () => request(getAddress(getContentData().msUpdate), { timeoutMs: REQUEST_TIMEOUT_MS });
  return { sentAt: Date.now(), reply: send() };
}

/** Asks the server for a fresher course and for overwrites. Never fails: the app then goes on with what it has. */
export async function fetchAndSaveContentData(): Promise<void> {
  const { msUpdate } = getContentData();
  patchCopyInUse(readStoredPatches());
  const comment = getIfContentIsStored()
    ? 'contentData found in storage; now querying server (init waits for the response)'
    : 'no stored contentData, using bundled; now querying server (init waits for the response)';
  log('local data resolved', comment, { msUpdate: msUpdate ?? null });
  let timer: ReturnType<typeof setTimeout> | undefined;
  const timeIsUp = new Promise<void>((resolve) => {
    timer = setTimeout(resolve, MAX_WAIT_MS);
  });
  await Promise.race([hearServer(), timeIsUp]);
  clearTimeout(timer);
  gState.contentDataQueryIsDone = true;
}

function log(step: string, comment: string, params: Record<string, unknown>): void {
  logInitToLogPage(['fetchAndSaveContentData', step], comment, params);
}

async function hearServer(): Promise<void> {
  const { sentAt, reply: expected } = earlyQuestion ?? ask();
  earlyQuestion = undefined;
  try {
    const reply = await expected;
    // Android takes a reply that breaks off for a whole one, and it arrives as text
    if (!isRecord(reply)) throw new Error('The reply is no record');
    if (reply.evalSignaturesByKey) await loadHookVerifier();
    takeReply(reply, Date.now() - sentAt);
  } catch (error) {
    log(
      'server request failed',
      `getContentData failed after ${Date.now() - sentAt}ms; continuing with local data`,
      { errorMessage: error instanceof Error ? error.message : null },
    );
  }
}

function getAddress(msUpdate: number | undefined): string {
  const query = {
    msUpdate: msUpdate ?? '',
    codeDateMs: settings.codeDateObj.getTime(),
    isAndroid: Number(build.isAndroid),
    isIos: Number(build.isIos),
    isWeb: Number(build.isWeb),
  };
  const pairs = Object.entries(query).map(([key, value]) => `${key}=${value}`);
  return `${getServerRoot()}/api/getContentData?${pairs.join('&')}`;
}

function takeReply(reply: Reply, msTaken: number): void {
  log('server responded', `getContentData took ${msTaken}ms`, {
    serverSentNewContentData: !!reply.contentData,
  });
  const content = getUsableContent(reply.contentData);
  // A start that has not waited for the reply is over, and the learner is in the middle of something.
  const isInTime = !gState.contentDataQueryIsDone;
  if (isRecord(reply.transOverwrites)) globalThis.applyTransOverwrites?.(reply.transOverwrites);
  if (isRecord(reply.settingsOverwrite)) Object.assign(settings, reply.settingsOverwrite);
  gState.contentDataQueryIsDone = true;

  const { evalsByKey } = reply;
  const hasHooks = isRecord(evalsByKey) && isServerAuthenticated();
  if (hasHooks) registerHooks(evalsByKey, reply.evalSignaturesByKey, content);
  const hasNewPatches = storePatches(hasHooks && reply.serverPatches);
  if (content && hasHooks && isInTime) switchTo(content, reply.serverPatches);
  else if (content) doIn5Sec(() => storeIfItBuilds(content));
  else if (hasHooks && isInTime && hasNewPatches) patchCopyInUse(reply.serverPatches);
  if (!hasHooks) return;
  doEval('Overwrite: contentData');
  doEval('Overwrite: pageSources');
  doEval('Overwrite: settings');
}

function getUsableContent(content: unknown): ContentData | null {
  if (!content) return null;
  if (isContentData(content)) return ignoreBecauseOfCountry(content) ? null : content;
  report('The server sent something else than a course');
  return null;
}

/** Over an open connection, anybody on the way could have written the reply. On this device there is nobody. */
function isServerAuthenticated(): boolean {
  return /^(https:\/\/|http:\/\/(localhost|127\.0\.0\.1)(:|\/|$))/.test(getServerRoot());
}

function registerHooks(
  evalsByKey: Record<string, unknown>,
  signatures: unknown,
  content: ContentData | null,
): void {
  addArgs({
    abParams,
    gState,
    settings,
    contentData: content ?? getContentData(),
    sub,
    notify,
    getCourse,
    isIos: build.isIos,
    isAndroid: build.isAndroid,
    isWeb: build.isWeb,
    codeDateMs: settings.codeDateMs,
    global: globalThis,
  });
  addEvals(evalsByKey, isRecord(signatures) ? signatures : {});
  addStandardArg('serverPatchFuns', serverPatchFuns);
}

/** Corrects the copy of an earlier start. The course of the app itself is never changed. */
function patchCopyInUse(serverPatches: unknown): void {
  const contentData = getContentData();
  if (!isRecord(serverPatches) || contentData === builtInContent) return;
  applyServerPatches(serverPatches, { contentData });
  gState.course = null;
}

/** Takes a copy into use. One that makes no course changes nothing, and is not stored. */
function switchTo(content: ContentData, serverPatches: unknown): void {
  let text: string;
  const earlier = { contentData: gState.contentData, course: gState.course };
  const takeBackUnits = forgetLanguageUnits();
  gState.contentData = content;
  try {
    // Made first: patches are kept on their own, and the course writes into its records.
    text = writeContent(content);
    if (isRecord(serverPatches)) {
      doEval('pre server-patches', serverPatchFuns);
      applyServerPatches(serverPatches, { contentData: content });
    }
    gState.course = buildCourseOfServer(content, getLUs());
  } catch (error) {
    Object.assign(gState, earlier);
    takeBackUnits();
    report('The course that the server sent does not build', error);
    return;
  }
  renewLanguageUnitsInState();
  doIn5Sec(() => storeContent(text));
  if (isRecord(serverPatches)) doEval('post server-patches', serverPatchFuns);
}

/** Keeps a copy for the next start. Each step holds the screen for a moment, so what was pressed meanwhile comes between. */
async function storeIfItBuilds(content: ContentData): Promise<void> {
  try {
    const text = writeContent(content);
    await afterInteractions();
    const signs = buildSignTable(content, []);
    await afterInteractions();
    buildCourseOfServer(content, signs);
    await afterInteractions();
    storeContent(text);
  } catch (error) {
    report('The course that the server sent does not build', error);
  }
}

/** Work that the first page should not wait for. */
export function doIn5Sec(fun: () => void): void {
  setTimeout(fun, 5000);
}
