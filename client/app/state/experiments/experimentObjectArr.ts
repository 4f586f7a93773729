import { type AbParams, abParams, onboardingFlow } from '@/state/core/abParams';

export interface Variation {
  varId: string;
  /** Replaces `varId` outside the US edition. */
  varIdNonUS?: string;
  /** Weight of the random choice. */
  prob: number;
  /** Applies the variation. As the default of a sign language it is called without the tree. */
  fun?: (abParams?: AbParams) => void;
  /** Runs after `fun`. */
  extraFun?: (abParams: AbParams) => void;
  varMacroId?: string;
  /** Whether learners who had finished lessons before the experiment began get this variation. */
  forAllOldUsers?: boolean;
  include?: SignLanguages | false;
  exclude?: SignLanguages | true;
}

export type SignLanguages = string | string[];

export interface Experiment {
  name: string;
  /** Replaces `name` outside the US edition. */
  nameNonUS?: string;
  turnedOff?: boolean;
  include?: SignLanguages | false;
  exclude?: SignLanguages | true;
  /** The variation that development builds always pick. */
  devVar?: string;
  /** Whether the learner stays out of the experiment. */
  excludeFun?: () => boolean;
  /** The variation that all learners get, by sign language. */
  defaultFuns?: Record<string, string>;
  variations: Variation[];
}

function setOnboardingFlow(flow: App.PageName[]): () => void {
  return () => {
    abParams.onboarding.flow = [...flow];
  };
}

export const onboardingOrderExperiment: Experiment = {
  name: 'Onboarding-order',
  turnedOff: true,
  include: 'American_Sign_Language',
  variations: [
    {
      varId: 'old',
      prob: 30,
      fun: setOnboardingFlow([
        'WelcomePage',
        'NilaHelloPage',
        'NilaAfterHelloPage',
        'NilaLoading1MillUsersPage',
        'NilaAskWhyHerePage',
        'NilaAskLearningGoalPage',
        'NilaNotificationsPage',
        'LessonPage',
        'NilaStreakGoalPage',
        'NilaNamePage',
        'NilaEmailPage',
        'NilaLoadingAllDeafSignersPage',
        'NilaWhatYouAchievePage',
      ]),
    },
    {
      varId: 'new',
      prob: 70,
      fun: setOnboardingFlow(onboardingFlow),
    },
  ],
};

/** Every A/B test, in the order in which they are assigned and applied. */
export const experimentObjectArr: Experiment[] = [onboardingOrderExperiment];
