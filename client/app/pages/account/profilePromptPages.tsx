import { StandarizedPage } from '@/components/generic/StandarizedPage';
import { ButtonSettings } from '@/navFlow/ButtonSettings';
import { goFurther } from '@/navFlow/goFurther';
import { PageSettings } from '@/navFlow/PageSettings';
import { getPreviousPage } from '@/navFlow/pageHistory';
import { build } from '@/platform/device/build';
import { trans } from '@/texts/trans';
import { createPage } from '../Page';

const continueButton = new ButtonSettings({ textId: 'Continue', goTo: 'NilaNamePage' });

const laterButton = new ButtonSettings({
  textId: () => (getPreviousPage() === 'WelcomePage' ? 'Try us first' : 'Later'),
  textOnly: true,
  onPress: () => goFurther('Continue from LetsAuthenticatePageWithLaterOption'),
});

function getReason(): string {
  const reason = trans("Creating your profile ensures that you don't lose your progress");
  if (!build.isWeb) return reason;
  return `${reason}. ${trans('Without one, your browser may delete it when you stay away for a week.')}`;
}

const prompt = {
  topBar: { showBackIcon: true },
  headerTextId: "Let's create your profile",
  subHeaderText: getReason,
  mainIllustrationId: 'Illustration_DogModularFrontFireworks_Glasses',
  mainIllustrationSF: 0.9,
} as const;

const letsAuthenticateNoLaterPageSettings = new PageSettings({ ...prompt, button1: continueButton });
const letsAuthenticateWithLaterPageSettings = new PageSettings({
  ...prompt,
  button1: laterButton,
  button2: continueButton,
});

/** Shown before a lesson that requires a profile. */
export const LetsAuthenticatePageNoLaterOption = createPage(
  'LetsAuthenticatePageNoLaterOption',
  letsAuthenticateNoLaterPageSettings,
  StandarizedPage,
);

/** Shown before every third lesson of a module. */
export const LetsAuthenticatePageWithLaterOption = createPage(
  'LetsAuthenticatePageWithLaterOption',
  letsAuthenticateWithLaterPageSettings,
  StandarizedPage,
);
