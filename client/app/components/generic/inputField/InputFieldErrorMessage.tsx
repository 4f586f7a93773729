import type { ReactNode } from 'react';
import { fs } from '@/layout/units';
import type { Topic } from '@/state/core/topics';
import { Div } from '../Div';
import { SubComponent } from '../SubComponent';
import type { InputFieldObj } from './InputFieldObj';
import { inputFieldParams } from './inputFieldParams';

/** The error below a field. Its height is always reserved, so that an error moves nothing. */
export class InputFieldErrorMessage extends SubComponent<{ obj: InputFieldObj }> {
  subTo: Topic = `Error-message for input-field ${this.props.obj.getId()} was updated`;

  render(): ReactNode {
    const params = inputFieldParams.error;
    return (
      <Div
        text={this.props.obj.getErrorMessage()}
        aria-live="polite"
        minHeightNum={fs(params.lineHeightFS)}
        {...params}
      />
    );
  }
}
