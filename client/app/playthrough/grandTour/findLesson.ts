import { getAvailableLessons } from '@/state/content/getAvailableLessons';
import type { Lesson } from '@/state/content/Lesson';
import { getIfLoaded } from '@/state/signs/files/getIfLoaded';
import { getPreloadedAssetFun } from '@/state/signs/files/getPreloadedAssetFun';

type Criterion = (lesson: Lesson, videoIds: string[]) => boolean;

const VIDEO = 'SIGN-MP4-VIDEO';
const shipsWithApp = (videoId: string) => Boolean(getPreloadedAssetFun(VIDEO, videoId));
const isDownloaded = (videoId: string) => !shipsWithApp(videoId) && getIfLoaded(VIDEO, videoId);
const isMissing = (videoId: string) => !shipsWithApp(videoId) && !getIfLoaded(VIDEO, videoId);
const all =
  (test: (videoId: string) => boolean): Criterion =>
  (_, videoIds) =>
    videoIds.length > 0 && videoIds.every(test);

/** The kinds of lesson that a tour visits. */
export const lessonCriteria = {
  preLoaded: all(shipsWithApp),
  downloaded: all(isDownloaded),
  noSigns: all(isMissing),
  static: (lesson: Lesson) => lesson.isStaticLesson(),
  normal: (lesson: Lesson) => lesson.isNormalLesson(),
  conversation: (lesson: Lesson) => lesson.isConversationLesson(),
  chat: (lesson: Lesson) => lesson.isChatLesson(),
};

/** Another one each time. A lesson that can't be read is passed over: its own step of the tour tells. */
export function findLesson(criterion: Criterion): Lesson | undefined {
  const lessons = getAvailableLessons();
  const start = Math.floor(Math.random() * lessons.length);
  return [...lessons.slice(start), ...lessons.slice(0, start)].find((lesson) => {
    try {
      return criterion(lesson, [...lesson.getVideoIdsForSignsInLesson()]);
    } catch {
      return false;
    }
  });
}
