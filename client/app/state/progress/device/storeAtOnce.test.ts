import { getLU } from '@/state/content/languageUnits';
import { addNewOrUpdatedUserObjectsToState } from '@/state/progress/addNewOrUpdatedUserObjectsToState';
import { LanguageUnitHistory } from '@/state/progress/records/LanguageUnitHistory';
import { getStorableObjects } from '@/state/progress/records/userObjects';
import { keepWithoutContent } from '@/state/progress/records/withoutContent';
import { storeAtOnce } from './storeAtOnce';

test('what was learned of a sign before the rest of the course came is joined with what followed', () => {
  keepWithoutContent({ objectType: 'LanguageUnitHistory', luId: 'Hello', cc: 3 });
  const history = new LanguageUnitHistory({ languageUnit: getLU('Hello')!, cw: 1 });
  addNewOrUpdatedUserObjectsToState(history);
  storeAtOnce([history]);
  expect(getStorableObjects()).toEqual([history]);
  expect(history).toMatchObject({ cc: 3, cw: 1 });
});
