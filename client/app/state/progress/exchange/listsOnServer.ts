import { getDigestOfLiveLists } from '@/state/progress/device/latestStats';
import { getDigestOfLists, withoutLists, withRecentEntries } from '@/state/progress/merging/statsLists';
import type { Stats } from '@/state/progress/records/Stats';
import { getItem, removeItem, setItem } from '@/state/storage/keyValueStore';

const KEY = 'listsOnServer';

/**
 * The lists in the statistics grow for years, so only what is new in them is sent. The server answers with the digest of
 * what it holds then: when that is another one than it should be, the server lacks something, or has lost it, and gets
 * all. Nothing else has to be remembered of what was sent, or whether it arrived.
 */
interface Agreement {
  /** What the lists of this device were when the server had all of them. */
  ofDevice: number;
  /** What those of the server were. */
  ofServer: number;
  /** Whether this device had all that was in those. */
  deviceHasAll: boolean;
}

function readAgreement(): Agreement | null {
  return JSON.parse(getItem(KEY) ?? 'null');
}

export function forgetListsOnServer(): void {
  removeItem(KEY);
}

/** To be called with the statistics that have come from the server, before anything is merged into them. */
export function noteListsOfServer(stats: Stats, digest: unknown): void {
  // Some servers don't tell
  if (typeof digest !== 'number') forgetListsOnServer();
  else store({ ofDevice: getDigestOfLists(stats), ofServer: digest, deviceHasAll: true });
}

function store(agreement: Agreement): void {
  setItem(KEY, JSON.stringify(agreement));
}

/** The lists that the server needn't send, because this device has them. */
export function getKnownDigest(stats: Stats | null): number | null {
  const agreement = stats && readAgreement();
  const isKnown = agreement?.deviceHasAll && agreement.ofDevice === getDigestOfLiveLists(stats!);
  return isKnown ? agreement.ofServer : null;
}

interface SentStats {
  record: object;
  /** Takes the digest that the server answers. Gives whether it has all of the statistics now. */
  hear: (ofServer: number | null) => boolean;
}

export function startSendingStats(stats: Stats): SentStats {
  const agreement = readAgreement();
  const ofDevice = getDigestOfLiveLists(stats);
  const expected = agreement ? agreement.ofServer ^ agreement.ofDevice ^ ofDevice : ofDevice;
  return {
    record: !agreement
      ? stats
      : ofDevice === agreement.ofDevice
        ? withoutLists(stats)
        : withRecentEntries(stats),
    hear(ofServer) {
      if (ofServer === null || (agreement && ofServer !== expected)) {
        forgetListsOnServer();
        return !agreement;
      }
      store({ ofDevice, ofServer, deviceHasAll: agreement?.deviceHasAll || ofServer === ofDevice });
      return true;
    },
  };
}
