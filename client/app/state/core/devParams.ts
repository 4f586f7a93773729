import type { State } from './gState';
import type { Settings } from './settings';

interface DevParams {
  /** Replace single keys of `settings`. */
  settingsOverwrite: Partial<Settings>;
  /** Replace the initial values of single fields of `gState`. */
  gStateOverwrites: Partial<State>;
  /** Forced A/B picks by experiment name. */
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
  /** The lesson that the automated testers play. */
  devLessonId?: string;
  /** Start-up ignores the stored log-in. */
  pretendNotLoggedIn?: boolean;
  /** A developer scenario to start in. */
  devSetupId?: string;
  /** The page to start on, where no scenario is set. */
  startPageDev?: string;
}

/** Overrides for the one who develops. Only development builds read them; what is set here is not committed. */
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
