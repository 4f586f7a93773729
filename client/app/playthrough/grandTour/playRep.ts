import { enterLesson } from '@/navFlow/enterLesson';
import { goPage } from '@/navFlow/goPage';
import type { Collection } from '@/state/collections/Collection';
import { gState } from '@/state/core/gState';
import { setFlashMessage } from '@/state/core/setFlashMessage';
import { getIfReadyForRepetition } from '@/state/repetition/getIfReadyForRepetition';
import { waitNMs } from '@/state/time/time';
import { autoplayParams } from '../autoplay/autoplayParams';
import { clickThroughEndPages, clickThroughToHomePage, runLessonLoop } from '../autoplay/playLoops';
import { pressWhenThere, tryClickable } from '../autoplay/press';
import { findRandomLessonMatching } from '../findRandomLessonMatching';

const MAX_LESSONS_BEFORE_PRACTICE = 10;
const MS_FLASH = 6000;

const pause = (steps = 1) => waitNMs(steps * autoplayParams.stepMs);

/** Completes a practice session, for a collection if one is given. */
export async function playRep(modeKey: string, slowAuto: boolean, collection?: Collection): Promise<void> {
  if (collection) await openPracticeOfCollection(collection);
  else await openPracticePage(slowAuto);
  await pressWhenThere(`Rep mode ${modeKey}`);
  await pause(3);
  if (!gState.activePage.startsWith('RepetitionWith')) {
    throw new Error(`Did not enter rep page after clicking Rep mode ${modeKey}`);
  }
  await runLessonLoop({ slowAuto });
  await clickThroughEndPages();
  await clickThroughToHomePage();
}

async function openPracticeOfCollection(collection: Collection): Promise<void> {
  gState.activeCollection = collection;
  gState.activeCollectionState = null;
  goPage('CollectionPage');
  await pressWhenThere('collection-practice-mode');
  await pause();
}

async function openPracticePage(slowAuto: boolean): Promise<void> {
  await ensureRepReady(slowAuto);
  goPage('HomePage');
  await pause();
  if (!tryClickable('Bottom-nav tab ChooseRepetitionTypePage')) goPage('ChooseRepetitionTypePage');
  await pause();
  if (gState.activePage !== 'ChooseRepetitionTypePage') {
    throw new Error(`Expected ChooseRepetitionTypePage but got ${gState.activePage}`);
  }
}

/** Plays lessons until practice is unlocked. */
async function ensureRepReady(slowAuto: boolean): Promise<void> {
  for (let done = 0; !getIfReadyForRepetition() && done < MAX_LESSONS_BEFORE_PRACTICE; done++) {
    if (done === 0) setFlashMessage('Not ready for repetition yet — doing lessons first…', MS_FLASH);
    const lesson = findRandomLessonMatching({ criteriaFun: (other) => other.isNormalLesson() });
    if (!lesson) return;
    enterLesson(lesson);
    await pause(3);
    await runLessonLoop({ slowAuto, lessonsOnly: true });
    await clickThroughEndPages();
  }
}
