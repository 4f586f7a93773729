import { autoplay } from './autoplay/autoplay';
import { devAnswer, lessonBunny, lessonBunnyWholeThing } from './autoplay/devAnswer';
import { playLessonsLoop } from './autoplay/playLessonsLoop';
import { getLoadingStatusStrForThing } from './getLoadingStatusStrForThing';
import { grandTour, grandTourNoOnbAuthScreens, grandTourStep, runGrandTour } from './grandTour/grandTour';
import { GRAND_TOUR_ELEMENT_LABELS } from './grandTour/initGrandTour';
import { randomClickBot } from './RandomClickBot';

export { onPressContinueIcon } from '@/lessonActions/onPressContinueIcon';
export { getPresses } from './answers/getPresses';
export { autoplayParams } from './autoplay/autoplayParams';
export { getSession } from './autoplay/session';
export { doThing, getThingOnScreen } from './lessonSteps';
export { getDevLesson } from './sampleTasks/getDevLesson';
export { runGrandTour };

/** Globals that start the bots, for the developer panel and the console. */
Object.assign(globalThis, {
  autoplay,
  playLessonsLoop,
  grandTour,
  grandTourNoOnbAuthScreens,
  grandTourStep,
  GRAND_TOUR_ELEMENT_LABELS,
  getLoadingStatusStrForThing,
  taskBunny: devAnswer,
  lessonBunny,
  lessonBunnyWholeThing,
  algo: randomClickBot.algo,
  welcomeAlgo: randomClickBot.welcomeAlgo,
  welcomePageAlgo: randomClickBot.welcomeAlgo,
  onboardingAlgo: randomClickBot.welcomeAlgo,
  pickClickable: randomClickBot.pickClickable,
} satisfies Partial<typeof globalThis>);
