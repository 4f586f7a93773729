import { putLearnerAside } from '@/playthrough/putLearnerAside';
import { endTaskPreview } from '@/playthrough/sampleTasks/setupTaskDevState';
import { LocalState_CollectionEdit } from '@/state/collections/LocalState_CollectionEdit';
import { type GState, gState, resetOnLogout } from '@/state/core/gState';

/** What is not the learner's, but would still show the scene when it is over. */
const fieldsOfScreen = [
  'activePage',
  'activePageParams',
  'activePageSettings',
  'pageHistory',
  'pageHistoryReal',
  'pageHistoryMs',
  'activeInputFields',
  'activeCollectionShareScreenOpen',
  'authCode',
  'overlayHostId',
  'notificationsDaysInactiveOverride',
  'notificationsIgnoreDidThingToday',
  'finishedScreenMainIllustrationCounts',
] as const satisfies (keyof GState)[];

const fieldsOfStage = [
  ...Object.keys(resetOnLogout).filter((field) => field !== 'reportLog'),
  ...fieldsOfScreen,
] as (keyof GState)[];

/**
 * From now on anything can be made up: a learner, a lesson, a page. The function that it gives brings everything back,
 * and nothing of it was ever saved or sent.
 */
export function openStage(): () => void {
  const bringLearnerBack = putLearnerAside();
  // A player can be at work, who goes on from here
  const fields = Object.fromEntries(fieldsOfStage.map((field) => [field, gState[field]]));
  const collectionEdit = { ...LocalState_CollectionEdit };
  const { pretendLoggedIn, pretendNotLoggedIn } = globalThis;
  for (const field of ['pageHistory', 'pageHistoryReal', 'pageHistoryMs'] as const) {
    Object.assign(gState, { [field]: [...gState[field]] });
  }
  return () => {
    endTaskPreview();
    Object.assign(gState, fields);
    Object.assign(LocalState_CollectionEdit, collectionEdit);
    Object.assign(globalThis, { pretendLoggedIn, pretendNotLoggedIn });
    bringLearnerBack();
  };
}
