import { gState } from '@/state/core/gState';
import { countSigns } from './countSigns';
import { getFixtureCourse } from './fixtureCourse';
import { getCourse } from './getCourse';
import { getLU } from './languageUnits';

test.each([
  [['Coffee', 'Tea', 'Tea', 'I want coffee.'], 2],
  [['I want coffee.', 'I like tea.'], 5],
  [[], 0],
])('%j are %i signs', (luIds, count) => {
  gState.contentData = getFixtureCourse();
  getCourse();
  expect(countSigns(luIds.map((luId) => getLU(luId)!))).toBe(count);
});
