import type { assets as Assets } from '@/assets/assets';
import type { cw as Cw, fs as Fs } from '@/layout/units';
import type { PageName } from '@/navFlow/pageNames';
import type { AbParams } from '@/state/core/abParams';
import type { evalsObj as EvalsObj } from '@/state/core/evalsObj';
import type { GState } from '@/state/core/gState';
import type { Listener, notify as Notify } from '@/state/core/notify';
import type { prodWrap as ProdWrap } from '@/state/core/prodWrap';
import type { Settings } from '@/state/core/settings';
import type { Topic } from '@/state/core/topics';
import type { trans as Trans } from '@/texts/trans';

/**
 * The global entry points of the app: how code reaches what lies above it, and what hook code and the automated
 * players use. Each owner installs its own when its module is loaded. Those with a "?" in their type belong to a part
 * of the app that can be missing in a process without a screen: call them with `?.`.
 */
declare global {
  var gState: GState;
  var settings: Settings;
  var abParams: AbParams;
  var evalsObj: typeof EvalsObj;
  var eventListeners: Map<Topic, Listener[]>;
  var notify: typeof Notify;
  var prodWrap: typeof ProdWrap;

  /** The error funnel. Takes a label and, as a rule, the caught error. Nobody waits for it. */
  var report: (...args: unknown[]) => Promise<void>;
  /** Notes for developers, which never leave the device. */
  var reportLocal: (...args: unknown[]) => void;

  var assets: typeof Assets;
  var trans: typeof Trans;
  /** Hook code reads and sets these to see which texts a box looks up. */
  var activeBoxId: string | undefined;
  var transArrsByBoxId: Record<string, { id: string; moreArgs: unknown[] }[]> | undefined;
  /** Texts that a developer tries out, by id and language. */
  var devTransOverrides: Record<string, Record<string, string>> | undefined;
  var devTransOverridesKey: string | undefined;

  var cw: typeof Cw;
  var fs: typeof Fs;
  /** Plans the learn screen for the element on it. */
  var calculateSizeParams: (() => void) | undefined;
  /** Usable height of the screen as measured in this run. */
  var heightAndroidSafe: number | undefined;
  var devFontScaleMultiplier: number | undefined;

  var goPage: ((page: PageName, ...params: never[]) => void) | undefined;

  // What error reports carry
  var notify1: Topic | undefined;
  var notify2: Topic | undefined;
  var notify3: Topic | undefined;
  var notify4: Topic | undefined;
  var notify5: Topic | undefined;
  var lastProdWrap: string | undefined;
  /** Short codes that long routines set to the last checkpoint they passed. */
  var s: string | undefined;
  var sa: string | undefined;
}

// Until the error funnel is installed, and in tools that have none, failures go to the console.
globalThis.report ??= async (...args) => console.error(...args);
globalThis.reportLocal ??= (...args) => console.warn(...args);
