import { showAlert } from '@/platform/touch/alert';
import { abParams } from '@/state/core/abParams';
import { gState } from '@/state/core/gState';
import { settings } from '@/state/core/settings';
import type { DevButton, DevButtons } from '../DevButton';

const hasBot = () => globalThis.autoplay !== undefined;

/** Lets a bot complete the active lesson with right answers. */
const completeLesson = (text: string, slowAuto?: true): DevButton => ({
  text,
  onPress: () => {
    if (!gState.activeLesson) {
      showAlert('No active lesson to complete');
      return;
    }
    settings.skipAuthRequests = true;
    globalThis.autoplay?.({ withSignImages: true, plow: true, slowAuto, useActiveLesson: true });
  },
  getIfShown: hasBot,
});

export const testingButtons: DevButtons = {
  completeCurrentLesson: completeLesson('Complete current lesson ✅'),
  doLessonsSlowAuto: completeLesson('Slow auto 📼', true),
  startOnboardingSpontaneous: {
    text: 'Start onboarding! 🤘 (spontaneous 🤪)',
    onPress: () => globalThis.autoplay?.({ withSignImages: true, startFrom: 'WelcomePage' }),
    getIfShown: hasBot,
  },
  onboardingList: {
    text: 'Onboarding-list',
    onPress: () => showAlert(abParams.onboarding.flow.join('\n')),
  },
};
