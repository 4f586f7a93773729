import { closeAllPopups } from '@/components/generic/overlay/closeAllPopups';
import { getIfPassedOver, goPage } from '@/navFlow/goPage';
import type { PageName } from '@/navFlow/pageNames';
import { sandboxLearner } from '@/playthrough/sandboxLearner';
import { abParams } from '@/state/core/abParams';
import { gState } from '@/state/core/gState';
import { setFlashMessage } from '@/state/core/setFlashMessage';
import { settings } from '@/state/core/settings';
import { waitNMs } from '@/state/time/time';
import { pagesByCategory } from '../../pagesByCategory';
import { setupFinishedLessonScenario } from '../scenes/finishedScenes';

const USUAL_MS = 2000;

/** Groups of the developers and of other editions. Builds need not have them. */
const skippedCategories = [
  'Dev-pages, multi-platform',
  'Dev-pages (multi-platform)',
  'Dev-pages (web only)',
  'Onboarding-variation',
  'Classroom-related',
];

/**
 * Shows the pages one after the other, and then the one that was there before. Notes what each offers to press, and
 * writes it to the console.
 */
export async function playThroughPages(pages: Iterable<string>, msPerPage?: number): Promise<void> {
  if (!pages) throw new Error('b417507');
  // Two at a time would take the pages from each other
  if (settings.inCarousell) return;
  const { activePage } = gState;
  // Some pages take a lesson to have something to show
  const bringLearnerBack = sandboxLearner();
  settings.inCarousell = true;
  // The lesson page shows a lesson, not what comes before it
  settings.skipAuthRequests = true;
  try {
    for (const page of [...pages, activePage]) await visit(page as PageName, msPerPage || USUAL_MS);
    console.log(JSON.stringify(globalThis.clickablesByPage, null, 4));
  } finally {
    await bringLearnerBack();
    settings.inCarousell = false;
    if (!getIfPassedOver(activePage)) goPage(activePage as PageName);
  }
}

async function visit(page: PageName, ms: number): Promise<void> {
  if (page === 'FinishedLessonPage' && !gState.lessonWasJustFinished) setupFinishedLessonScenario();
  goPage(page);
  if (ms > USUAL_MS) setFlashMessage(page, null, { makeGreen: true });
  await waitNMs(ms / 2);
  setFlashMessage(null);
  await waitNMs(ms / 2);
  noteClickables(page);
  closeAllPopups();
}

function noteClickables(page: string): void {
  globalThis.clickablesByPage ??= {};
  globalThis.clickablesByPage[page] ??= {};
  const labels = globalThis.clickablesByPage[page];
  for (const [label, press] of Object.entries(gState.clickables)) if (press) labels[label] = '';
}

export function playAllPages(msPerPage: number): void {
  const { flow, flow_initial } = abParams.onboarding;
  const registered = Object.entries(pagesByCategory)
    .filter(([category]) => !skippedCategories.includes(category))
    .flatMap(([, pages]) => Object.keys(pages));
  playThroughPages(new Set([...registered, ...(flow_initial ?? flow)]), msPerPage);
}

export function playOnboardingPages(msPerPage: number): void {
  playThroughPages(new Set(abParams.onboarding.flow), msPerPage);
}
