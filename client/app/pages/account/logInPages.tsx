import { ButtonSettings } from '@/navFlow/ButtonSettings';
import { PageSettings } from '@/navFlow/PageSettings';
import { createPage } from '../Page';
import { getIfAllInputFieldsAreValid } from './getIfAllInputFieldsAreValid';
import { PageWithInputFields } from './PageWithInputFields';
import { tryAuthFieldsSubmit } from './tryAuthFieldsSubmit';

function createFormSettings(path?: string): PageSettings {
  return new PageSettings({
    path,
    topBar: { showBackIcon: true },
    button1: new ButtonSettings({
      textId: 'Continue',
      subTo: ['Form-field-value was updated', 'Loading icon was turned on or off'],
      inactive: () => !getIfAllInputFieldsAreValid(),
      onPress: tryAuthFieldsSubmit,
    }),
  });
}

const logInPageSettings = createFormSettings('/log-in');
const giveNamePageSettings = createFormSettings();

/** Asks for the email address, with or without an account. */
export const LogInPage = createPage('LogInPage', logInPageSettings, PageWithInputFields);

/** Asks for the name when the email address has no account yet. */
export const GiveNamePage = createPage('GiveNamePage', giveNamePageSettings, PageWithInputFields);
