import { forgetWhoReported } from '@/state/analytics/problemReports';
import { UNSENT_KEY } from '@/state/collections/unsentCollections';
import { removeProgressFromDevice } from '@/state/progress/exchange/sendRestOfProgress';
import { EARNER_KEY } from '@/state/progress/records/Stats';
import { getAllKeys, multiRemove } from '@/state/storage/keyValueStore';
import { removeVarsOfUser } from '@/state/storage/setPermVars';

/** Whose progress the device holds, also when their log-in has expired. */
export const LEARNER_KEY = 'addressOfLearner';

/** The log-in goes last, with what tells whose it is: until then, nobody else can take what is left for their own. */
const keysOfUser = [
  'hasFinishedWelcomePageStandalone',
  'subscribedCollectionSlugs',
  'myCollections',
  'subscribedCollections',
  UNSENT_KEY,
  'secondaryArrStorage',
  'userObjects',
  'objWithIdsOfUpdatedObjects',
  'userInfoObjectStr',
  EARNER_KEY,
  LEARNER_KEY,
  'authToken',
];
/** Single progress objects of earlier versions, and when the days of this learner were sent. */
const PROGRESS_KEY = /^(SFD_|LUH_|LH_|StatsObj$|userDaysBackup_)/;

export function removeUserFromDevice(): void {
  removeProgressFromDevice();
  forgetWhoReported();
  multiRemove(getAllKeys().filter((key) => PROGRESS_KEY.test(key)));
  removeVarsOfUser();
  multiRemove(keysOfUser);
}
