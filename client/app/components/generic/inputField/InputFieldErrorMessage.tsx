import type { ReactNode } from 'react';
import { useTopics } from '@/components/generic/useTopics';
import { fs } from '@/layout/units';
import { Div } from '../Div';
import type { InputFieldObj } from './InputFieldObj';
import { inputFieldParams } from './inputFieldParams';

/** The error below a field. Its height is always reserved, so that an error moves nothing. */
export function InputFieldErrorMessage(props: { obj: InputFieldObj }): ReactNode {
  useTopics(`Error-message for input-field ${props.obj.getId()} was updated`);
  const params = inputFieldParams.error;
  return (
    <Div
      text={props.obj.getErrorMessage()}
      aria-live="polite"
      minHeightNum={fs(params.lineHeightFS)}
      {...params}
    />
  );
}
