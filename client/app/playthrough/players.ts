import { autoplay } from './autoplay/autoplay';
import { devAnswer, lessonBunny, lessonBunnyWholeThing } from './autoplay/devAnswer';
import { playLessonsLoop } from './autoplay/playLessonsLoop';
import { grandTour, grandTourNoOnbAuthScreens, grandTourStep } from './grandTour/grandTour';
import { GRAND_TOUR_ELEMENT_LABELS } from './grandTour/initGrandTour';
import './sampleTasks/getDevLesson';

export { autoplayParams } from './autoplay/autoplayParams';
export { getSession } from './autoplay/session';

/** The players that makers start from their panel or the console. */
Object.assign(globalThis, {
  autoplay,
  playLessonsLoop,
  grandTour,
  grandTourNoOnbAuthScreens,
  grandTourStep,
  GRAND_TOUR_ELEMENT_LABELS,
  taskBunny: devAnswer,
  lessonBunny,
  lessonBunnyWholeThing,
} satisfies Partial<typeof globalThis>);
