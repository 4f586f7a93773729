import type { ReactElement } from 'react';
import { Button } from '@/components/generic/button/Button';
import { Div } from '@/components/generic/Div';
import { InputFieldField } from '@/components/generic/inputField/InputFieldField';
import { InputFieldObj } from '@/components/generic/inputField/InputFieldObj';
import { SubComponent } from '@/components/generic/SubComponent';
import { standardWidth } from '@/layout/units';
import { closeDropup, closeDropupAfter } from '@/state/core/dropup';
import { gState } from '@/state/core/gState';
import type { TextId } from '@/texts/table';
import { DropupHeaderRow } from './DropupHeaderRow';

interface TextInputDropupProps {
  headerTextId?: TextId;
  /** The submit button's text. */
  buttonTextId: TextId;
  initialValue?: string;
  /** Receives the typed value, which can be empty. */
  onSubmit?: (value: string) => void;
}

/** The content of a sheet with a text field and a button. */
export class TextInputDropup extends SubComponent<TextInputDropupProps> {
  private readonly field = new InputFieldObj({
    id: 'collection-title',
    value: this.props.initialValue,
    initiallySelected: true,
    forceSelect: true,
    onSubmit: () => this.onPressSubmit(),
    page: gState.activePage,
  });

  constructor(props: TextInputDropupProps) {
    super(props);
    // Submits the sheet alone, without validating the fields of the page below
    this.field.onSubmitEditing = this.onPressSubmit;
  }

  onPressBack = closeDropup;

  onPressSubmit = () => closeDropupAfter(() => this.props.onSubmit?.(this.field.getValue()));

  render(): ReactElement {
    const { headerTextId = 'Create collection', buttonTextId } = this.props;
    return (
      <Div paddingTopCW={20} paddingBottomCW={24} paddingHorizontalCW={24}>
        <DropupHeaderRow
          textId={headerTextId}
          label="Close text input dropup sheet"
          onPress={this.onPressBack}
        />
        <Div marginTopCW={18} makeStandardWidth putSelfCenterHorizontal>
          <InputFieldField obj={this.field} widthNum={standardWidth()} />
        </Div>
        <Div marginTopCW={18} makeStandardWidth putSelfCenterHorizontal>
          <Button textId={buttonTextId} onPress={this.onPressSubmit} />
        </Div>
      </Div>
    );
  }
}
