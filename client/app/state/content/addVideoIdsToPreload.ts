import { build } from '@/platform/device/build';
import type { LearnThing } from '@/state/learnFlow/types';
import type { VideoId } from './data/contentRecords';
import type { LanguageUnit } from './LanguageUnit';

/** Adds the videos that a step of a lesson shows. */
export function addVideoIdsToPreload(thing: LearnThing, videoIds: Set<VideoId>): void {
  for (const lu of getLusOfSigns(thing)) {
    const videoId = lu.getVideoId();
    if (videoId) videoIds.add(videoId);
  }
}

function getLusOfSigns(thing: LearnThing): LanguageUnit[] {
  switch (thing.objectType) {
    case 'LanguageUnit':
      return [thing];
    case 'Task':
      return thing.getLusOfSignsToPreload();
    case 'LessonInfoScreen':
      return thing.getSignsToShow();
    case 'FlowScreen':
      return [];
    default:
      if (build.isDev) console.log('Not handled in addVideoIdsToPreload:', thing);
      return [];
  }
}
