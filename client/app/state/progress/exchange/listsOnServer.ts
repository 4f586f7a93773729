import { prodWrap } from '@/state/core/prodWrap';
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
  /** Of lists that the server has. */
  ofDevice: number;
  /** Of all lists that the server had then. */
  ofServer: number;
  /** Whether there was nothing more in those. */
  deviceHasAll: boolean;
}

function readAgreement(): Agreement | null {
  const [ofDevice, ofServer, more] = getItem(KEY)?.split(' ') ?? [];
  return ofServer ? { ofDevice: Number(ofDevice), ofServer: Number(ofServer), deviceHasAll: !more } : null;
}

function storeAgreement({ ofDevice, ofServer, deviceHasAll }: Agreement): void {
  // An older one that stays is as true as it was
  prodWrap(() => setItem(KEY, `${ofDevice} ${ofServer}${deviceHasAll ? '' : ' more'}`), 'storeAgreement');
}

export function forgetListsOnServer(): void {
  removeItem(KEY);
  visitsOnServer = '';
}

/** To be called with the statistics that have come from the server, before they are merged with others. */
export function noteListsOfServer(stats: Stats, digest: unknown): void {
  // Some servers don't tell
  if (typeof digest !== 'number') forgetListsOnServer();
  else storeAgreement({ ofDevice: getDigestOfLists(stats), ofServer: digest, deviceHasAll: true });
}

/** The lists that the server needn't send, because this device has them. */
export function getKnownDigest(stats: Stats | null): number | null {
  const agreement = stats && readAgreement();
  const isKnown = agreement?.deviceHasAll && agreement.ofDevice === getDigestOfLists(stats!);
  return isKnown ? agreement.ofServer : null;
}

/** An answer doesn't change these either. What the server has of them is only remembered in this run. */
function getVisits({ pageVisitCounts, pageLastVisitDates, codeDateMsArr }: Stats) {
  return { pageVisitCounts, pageLastVisitDates, codeDateMsArr };
}
let visitsOnServer = '';

interface SentStats {
  record: object;
  /** Takes the digest that the server answers. Gives whether it has all of the statistics now. */
  hear: (ofServer: number | null) => boolean;
}

export function startSendingStats(stats: Stats): SentStats {
  const agreement = readAgreement();
  const visits = JSON.stringify(getVisits(stats));
  const ofDevice = getDigestOfLists(stats);
  const getWhatIsNew = ({ ofDevice: known }: Agreement) => ({
    ...(ofDevice === known ? withoutLists(stats) : withRecentEntries(stats)),
    ...(visits === visitsOnServer && {
      pageVisitCounts: undefined,
      pageLastVisitDates: undefined,
      codeDateMsArr: undefined,
    }),
  });
  return {
    record: { ...(agreement ? getWhatIsNew(agreement) : stats), tellListsDigest: true },
    hear(ofServer) {
      const isExpected =
        !agreement || ofServer === ((agreement.ofServer - agreement.ofDevice + ofDevice) | 0);
      if (ofServer === null || !isExpected) {
        forgetListsOnServer();
        return !agreement;
      }
      storeAgreement({ ofDevice, ofServer, deviceHasAll: agreement?.deviceHasAll || ofServer === ofDevice });
      visitsOnServer = visits;
      return true;
    },
  };
}
