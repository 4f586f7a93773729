import { gState, State } from '@/state/core/gState';
import { FlowPlan } from './FlowPlan';
import { goPage } from './goPage';

jest.useFakeTimers();
beforeEach(() => {
  Object.assign(gState, new State());
});

test('a plan opens page after page, allows a side trip, and ends with its last page', () => {
  const calls: string[] = [];
  const plan = new FlowPlan();
  plan.addToPlan('FinishedLessonPage');
  plan.addToPlan('NewModulePage', () => calls.push('new module'), 'SEND_TO_PAGE');
  plan.addToPlan('LogInPage', () => calls.push('log-in'), 'FUN_SENDS_TO_PAGE');
  plan.addToPlan('HomePage');
  plan.addMaybeAlso('CollectionPage');
  gState.activeFlowPlan = plan;

  plan.goFirstPage();
  plan.goNextPage();
  expect(gState.activePage).toBe('NewModulePage');
  plan.goNextPage();
  expect([gState.activePage, calls]).toEqual(['NewModulePage', ['new module', 'log-in']]);
  goPage('CollectionPage');
  expect([gState.activeFlowPlan, plan.getNextPage()]).toEqual([plan, undefined]);
  goPage('HomePage');
  expect([gState.activeFlowPlan, gState.nonActiveFlowPlans]).toEqual([null, [plan]]);
});

test('a page outside the plan ends it', () => {
  const plan = new FlowPlan();
  plan.addToPlan('FinishedLessonPage');
  plan.addToPlan('HomePage');
  gState.activeFlowPlan = plan;
  plan.goFirstPage();
  goPage('BrowsePage');
  expect(gState.activeFlowPlan).toBeNull();
});

test('a plan refuses unknown pages and functions without a mode', () => {
  const plan = new FlowPlan();
  expect(() => plan.goFirstPage()).toThrow('5e9d8b2');
  expect(() => plan.addToPlan('LogInPage', () => {})).toThrow('ed9ac26');
  expect(() => plan.addToPlan('NoPage' as never)).toThrow('Page not found: NoPage');
});
