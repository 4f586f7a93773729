import type { ReactNode } from 'react';
import { Div } from './Div';
import type { InputFieldObj } from './InputFieldObj';
import { inputFieldParams } from './inputFieldParams';
import { SubComponent } from './SubComponent';

/** What is wrong with the field, below it. Screen readers say it as soon as it shows. */
export class InputFieldErrorMessage extends SubComponent<{ obj: InputFieldObj }> {
  constructor(props: { obj: InputFieldObj }) {
    super(props);
    this.subTo = `Error-message for input-field ${props.obj.getId()} was updated`;
  }

  render(): ReactNode {
    return <Div text={this.props.obj.getErrorMessage()} aria-live="polite" {...inputFieldParams.error} />;
  }
}
