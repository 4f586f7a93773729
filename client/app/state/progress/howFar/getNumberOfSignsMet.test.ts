import { joinContentTables } from '@/state/content/data/joinContentTables';
import { getFixtureTables } from '@/state/content/fixtureCourse';
import { getCourse } from '@/state/content/getCourse';
import { getLU } from '@/state/content/languageUnits';
import { gState } from '@/state/core/gState';
import { LanguageUnitHistory } from '@/state/progress/records/LanguageUnitHistory';
import { getNumberOfSignsMet } from './getNumberOfSignsMet';

test('spelled words count where a lesson teaches them, names that only practise letters and sentences do not', () => {
  const tables = getFixtureTables();
  tables.LUs['L-E-O'] = { ...tables.LUs['M-I-A'], translation: 'Leo', gloss: 'L-E-O' };
  gState.contentData = joinContentTables(tables);
  getCourse();
  const met = ['Coffee', 'A', 'M-I-A', 'L-E-O', 'I want coffee.'];
  gState.languageUnitHistoryObjects = met.map(
    (luId) => new LanguageUnitHistory({ languageUnit: getLU(luId)! }),
  );
  expect(getNumberOfSignsMet()).toBe(3);
});
