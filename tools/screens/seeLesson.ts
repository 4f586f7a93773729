import type { Page } from 'playwright-core';
import type { LessonId, VideoId } from '@/state/content/data/contentRecords';

/** Screenshots and signs of a step of a lesson. */
export interface StepSeen {
  /** The question with its choices, or an explanation. */
  before: Buffer;
  /** The answered question. Explanations have none. */
  after?: Buffer;
  /** The signs on the screen. */
  videoIds: VideoId[];
}

const mostSteps = 60;

/** Plays a lesson with a bot that answers everything correctly, and takes screenshots. */
export async function seeLesson(
  page: Page,
  lessonId: LessonId,
  rest: () => Promise<void>,
): Promise<StepSeen[]> {
  // Lessons after the first module are loaded later than the app
  await page.waitForFunction((id) => getLesson(id), lessonId);
  await page.evaluate(openLesson, lessonId);
  await page.waitForFunction(() => gState.activePage === 'LessonPage');
  const steps: StepSeen[] = [];
  while (steps.length < mostSteps) {
    await rest();
    const videoIds = await page.evaluate(getSignsOnScreen);
    if (!videoIds) return steps;
    const before = await page.screenshot();
    const { isQuestion, isToGoOn } = await page.evaluate(doStep);
    if (isQuestion) await rest();
    steps.push({ before, after: isQuestion ? await page.screenshot() : undefined, videoIds });
    if (isToGoOn) await page.evaluate(goOn);
  }
  throw new Error(`${lessonId} never ends`);
}

// The functions below run in the page

/** Waits until nothing has moved for a moment. Animations that never end are ignored. */
export function waitUntilStill(): Promise<void> {
  const [stillMs, longestMs] = [70, 1000];
  return new Promise((resolve) => {
    const end = () => {
      observer.disconnect();
      resolve();
    };
    let timer = setTimeout(end, stillMs);
    const observer = new MutationObserver(() => {
      clearTimeout(timer);
      timer = setTimeout(end, stillMs);
    });
    observer.observe(document.body, {
      attributes: true,
      childList: true,
      characterData: true,
      subtree: true,
    });
    setTimeout(end, longestMs);
  });
}

function openLesson(lessonId: LessonId): void {
  globalThis.goPage!('HomePage');
  globalThis.enterLesson!(getLesson(lessonId)!);
}

async function getSignsOnScreen(): Promise<VideoId[] | null> {
  const { getThingOnScreen } = await loadDevTools();
  if (gState.activePage !== 'LessonPage' || !getThingOnScreen()) return null;
  // A dialogue shows all earlier turns above the current one
  if (gState.activeConversationStep) return [gState.activeConversationStep.getVideoId()!];
  const ids = Object.keys(gState.signStates).filter((id) => !gState.signStates[id]!.getIfUnmounted());
  const pictures = [...document.images].map((picture) => decodeURIComponent(picture.src));
  const getPlace = (id: VideoId) => pictures.findIndex((address) => address.includes(id));
  return ids.sort((one, other) => getPlace(one) - getPlace(other));
}

async function doStep(): Promise<{ isQuestion: boolean; isToGoOn: boolean }> {
  const { doThing, getThingOnScreen } = await loadDevTools();
  const thing = getThingOnScreen()!;
  return { isQuestion: thing.objectType === 'Task', isToGoOn: doThing(thing, true) };
}

async function goOn(): Promise<void> {
  const { onPressContinueIcon } = await loadDevTools();
  onPressContinueIcon();
}
