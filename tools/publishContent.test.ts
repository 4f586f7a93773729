import { readTables } from '@/state/content/data/builtInContent';
import { joinContentTables } from '@/state/content/data/joinContentTables';
import { publishContent } from './publishContent';

const today = joinContentTables(readTables());

test('only a changed course gets a new date, also when an earlier state returns', () => {
  const first = publishContent(today);
  expect(publishContent({ ...today, msUpdate: today.msUpdate + 1000 }, first)).toBe(first);
  const next = publishContent({ ...today, msUpdate: today.msUpdate + 1000, alike: [['CAT', 'DOG']] }, first);
  expect(next.msUpdate).toBe(today.msUpdate + 1000);
  expect(publishContent(today, next).msUpdate).toBeGreaterThan(next.msUpdate);
});
