import { textStore } from '@/platform/storage/textStore';
import { getLanguageUnits, getLU } from '@/state/content/languageUnits';
import { addNewOrUpdatedUserObjectsToState } from '@/state/progress/addNewOrUpdatedUserObjectsToState';
import { LanguageUnitHistory } from '@/state/progress/records/LanguageUnitHistory';
import { getStorableObjects } from '@/state/progress/records/userObjects';
import { keepWithoutContent } from '@/state/progress/records/withoutContent';
import { fetchUserObjectsFromAsyncStorage } from './fetchUserObjectsFromAsyncStorage';
import { getUserObjectsStorageKey } from './getUserObjectsStorageKey';
import { storeAtOnce } from './storeAtOnce';

test('progress with a sign from before the whole course has loaded is merged with later progress', () => {
  keepWithoutContent({ objectType: 'LanguageUnitHistory', luId: 'Hello', cc: 3 });
  const history = new LanguageUnitHistory({ languageUnit: getLU('Hello')!, cw: 1 });
  addNewOrUpdatedUserObjectsToState(history);
  storeAtOnce([history]);
  expect(getStorableObjects()).toEqual([history]);
  expect(history).toMatchObject({ cc: 3, cw: 1 });
});

test('an app that ends between its two texts, after hours of learning, has the latest answer', async () => {
  jest.useFakeTimers();
  const [history, ...others] = Object.values(getLanguageUnits()!)
    .slice(0, 101)
    .map((languageUnit) => new LanguageUnitHistory({ languageUnit, cc: 1 }));
  const all = [history!, ...others];
  addNewOrUpdatedUserObjectsToState(all);
  storeAtOnce([history!]);
  history!.cc = 2;
  const { set } = textStore;
  let hasEnded = false;
  jest.spyOn(textStore, 'set').mockImplementation((key, text) => {
    if (!hasEnded) set(key, text);
    hasEnded ||= key === getUserObjectsStorageKey();
  });
  storeAtOnce(all);
  expect(hasEnded).toBe(true);
  const stored = await fetchUserObjectsFromAsyncStorage();
  expect(stored!.languageUnitHistoryObjects!.find(({ luId }) => luId === history!.luId)!.cc).toBe(2);
});
