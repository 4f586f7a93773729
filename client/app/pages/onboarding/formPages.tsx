import type { ReactElement } from 'react';
import { Button } from '@/components/generic/button/Button';
import { Div } from '@/components/generic/Div';
import { ActiveInputFields } from '@/components/generic/inputField/ActiveInputFields';
import type { InputFieldObj } from '@/components/generic/inputField/InputFieldObj';
import { ColumnWithFooter } from '@/components/screen/ColumnWithFooter';
import { assumedKeyboardHeight } from '@/layout/barHeights';
import { PageSettings } from '@/navFlow/PageSettings';
import type { PageName } from '@/navFlow/pageNames';
import { createActiveField } from '../account/createActiveField';
import { tryAuthFieldsSubmit } from '../account/tryAuthFieldsSubmit';
import { Page } from '../Page';

/** Creates a page with one input field below the guide. Its button stays above the keyboard, open or not. */
function createFormPage(
  name: PageName,
  fieldId: 'name' | 'email',
  getIfMayContinue: (field: InputFieldObj) => boolean,
) {
  const settings = new PageSettings({});
  return class extends Page {
    private readonly field: InputFieldObj;

    constructor(props: object) {
      super(props, name, settings, ['Keyboard toggle', `Form-field ${fieldId} was updated`]);
      this.field = createActiveField(fieldId);
    }

    render(): ReactElement {
      const button = (
        <>
          <Button
            textId="Continue"
            inactive={!getIfMayContinue(this.field)}
            subTo="Loading icon was turned on or off"
            onPress={tryAuthFieldsSubmit}
            setScreenBottomMargin
          />
          <Div heightNum={assumedKeyboardHeight()} />
        </>
      );
      return (
        <ColumnWithFooter footer={button}>
          <ActiveInputFields />
        </ColumnWithFooter>
      );
    }
  };
}

/** The button is active from one letter on. Pressed too early, it says what is missing. */
export const NilaNamePage = createFormPage('NilaNamePage', 'name', (field) => field.getValue() !== '');
export const NilaEmailPage = createFormPage('NilaEmailPage', 'email', (field) => field.isValid());
