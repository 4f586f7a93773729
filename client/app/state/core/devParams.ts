import type { State } from './gState';
import type { Settings } from './settings';

interface DevParams {
  /** Overrides of `settings`. */
  settingsOverwrite: Partial<Settings>;
  /** Overrides of initial values in `gState`. */
  gStateOverwrites: Partial<State>;
  /** Forced variants of A/B tests, by experiment name. */
  ab: Record<string, string | boolean | number>;
  devLearnContent: {
    activeTask: string;
    activeFlowScreen: string;
    activeInstruction: string;
    activeLessonInfoScreen: string;
    lesson: string;
  };
  /** Merged into `abParams` after the edition's overrides. */
  abParamOverrides?: Record<string, Record<string, unknown>>;
  devServerRootOverwrite?: string;
  /** The lesson that automated tests play. */
  devLessonId?: string;
  /** If true, start-up ignores the stored log-in. */
  pretendNotLoggedIn?: boolean;
  /** A developer scenario to start in. */
  devSetupId?: string;
  /** The start page, if no scenario is set. */
  startPageDev?: string;
}

/** Local overrides for development builds. Don't commit what you set here. */
export const devParams: DevParams = {
  settingsOverwrite: {},
  gStateOverwrites: {},
  ab: {},
  devLearnContent: {
    activeTask: '',
    activeFlowScreen: '',
    activeInstruction: '',
    activeLessonInfoScreen: '',
    lesson: '',
  },
};
