import type { ReactElement } from 'react';
import { View } from 'react-native';
import { buttonHeight } from '@/components/generic/button/buttonMeasures';
import { buttonWidth } from '@/layout/units';
import { InputFieldErrorMessage } from './InputFieldErrorMessage';
import { InputFieldField } from './InputFieldField';
import { InputFieldHeader } from './InputFieldHeader';
import { getInputField, type InputFieldId, type InputFieldObj } from './InputFieldObj';
import { inputFieldParams } from './inputFieldParams';

/** Either the field, or the id of a field on the active page. */
interface InputFieldProps {
  obj?: InputFieldObj;
  id?: InputFieldId;
}

/** A form field with its header and its error. */
export function InputField(props: InputFieldProps): ReactElement {
  const id = props.id ?? props.obj?.getId();
  if (!id) throw new Error('f7cafafd6c');
  const obj = props.obj ?? getInputField(id);
  if (!obj) throw new Error('b9be048994');
  return (
    <View
      style={{
        width: buttonWidth(),
        marginTop: buttonHeight() * inputFieldParams.container.marginTopToButtonHeight,
        marginHorizontal: 'auto',
      }}
    >
      <InputFieldHeader obj={obj} />
      <InputFieldField obj={obj} />
      <InputFieldErrorMessage obj={obj} />
    </View>
  );
}
