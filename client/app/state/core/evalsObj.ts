import { compileExpression } from '@/platform/device/scriptEngine';
import { removeXFromStartOfStr, strStartsWithX } from '@/state/basics/strings';
import { getNumber, setItem } from '@/state/storage/keyValueStore';
import type { HookName } from './hookNames';
import { prodWrap } from './prodWrap';
import { getSigningTime } from './verifyHookSignature';

// biome-ignore lint/suspicious/noExplicitAny: hooks are written for the place that calls them
type Hook = (...args: any[]) => unknown;

/**
 * Named override points. The server can send code for them, the app can register its own. `funs` holds it by hook
 * name: as text until it is first called, compiled from then on. Every hook gets the one record `standardArgs`.
 */
export const evalsObj = {
  funs: new Map<string, string | Hook>(),
  standardArgs: {} as Record<string, unknown>,
  doEval,
  addEvals,
  addArgs,
  addStandardArg,
};

/** Runs the hook of that name. Gives its result, or nothing where there is none or it fails. */
// biome-ignore lint/suspicious/noExplicitAny: what a result means is up to the calling place
export function doEval(name: HookName, argument?: unknown): any {
  const hook = evalsObj.funs.get(name);
  if (!hook) return undefined;
  return prodWrap(() => {
    const compiled = typeof hook === 'string' ? compileExpression(withoutLeadingLineFeeds(hook)) : hook;
    if (typeof compiled !== 'function') return undefined;
    evalsObj.funs.set(name, compiled as Hook);
    return argument ? compiled(argument, evalsObj.standardArgs) : compiled(evalsObj.standardArgs);
  }, `doEval ${name}`);
}

function withoutLeadingLineFeeds(text: string): string {
  let rest = text;
  while (strStartsWithX(rest, '\n')) rest = removeXFromStartOfStr(rest, '\n');
  return rest;
}

/**
 * Registers hooks by name. The app's own functions are taken as they are; text is taken only with a signature that
 * verifies and is not older than the last one, otherwise the name keeps what it had.
 */
export function addEvals(
  hooksByName: Record<string, unknown>,
  signaturesByName: Record<string, unknown> = {},
): void {
  for (const [name, hook] of Object.entries(hooksByName)) {
    if (typeof hook === 'function') evalsObj.funs.set(name, hook as Hook);
    else if (typeof hook === 'string' && getIfLatest(name, hook, signaturesByName[name])) {
      evalsObj.funs.set(name, hook);
    }
  }
}

/** Code that newer code has once replaced doesn't come back, whoever sends it. */
function getIfLatest(name: string, hook: string, signature: unknown): boolean {
  const signedAtMs = getSigningTime(name, hook, signature);
  // Not in `gState`, which the server may change, and which knows nothing yet when somebody without a log-in starts the app
  const key = `signingTimeOfHook_${name}`;
  const latestMs = getNumber(key) ?? 0;
  if (!signedAtMs || signedAtMs < latestMs) return false;
  if (signedAtMs > latestMs) prodWrap(() => setItem(key, signedAtMs), key);
  return true;
}

export function addArgs(args: Record<string, unknown>): void {
  Object.assign(evalsObj.standardArgs, args);
}

export function addStandardArg(name: string, value: unknown): void {
  evalsObj.standardArgs[name] = value;
}

globalThis.evalsObj = evalsObj;
