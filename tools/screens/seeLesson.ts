import type { Page } from 'playwright-core';
import type { LessonId, VideoId } from '@/state/content/data/contentRecords';

/** What a learner sees of one step of a lesson. */
export interface StepSeen {
  /** The question with its choices, or what is told. */
  before: Buffer;
  /** Where there is something to answer. */
  after?: Buffer;
  /** The signs on the screen. */
  videoIds: VideoId[];
}

const mostSteps = 60;

/** Lets a learner take the lesson who answers all questions rightly, and looks over the shoulder. */
export async function seeLesson(
  page: Page,
  lessonId: LessonId,
  rest: () => Promise<void>,
): Promise<StepSeen[]> {
  // The lessons after the first module come later than the app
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

// These run in the page

/** Until nothing has moved for a moment. Some pictures never rest. */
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
  // In a dialogue, all that was said before stands above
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
