import type { ReactElement, ReactNode } from 'react';
import { View } from 'react-native';
import { buttonHeight } from '@/components/generic/button/buttonMeasures';
import { useTopics } from '@/components/generic/useTopics';
import { buttonWidth, fs } from '@/layout/units';
import type { TextId } from '@/texts/table';
import { Div } from '../Div';
import { InputFieldField } from './InputFieldField';
import { getInputField, type InputFieldId, type InputFieldObj } from './InputFieldObj';
import { inputFieldParams } from './inputFieldParams';

const textIds: Partial<Record<InputFieldId, TextId | null>> = {
  'auth-code': 'Code [AuthCodePage]',
  email: 'E-mail',
  name: 'Name',
  'collection-title': 'Collection title',
  search: null,
};

/** Pages whose own header says what to type. */
const pagesWithoutHeader = new Set<string | undefined>(['LogInPage', 'GiveNamePage', 'AuthCodePage']);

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

/** The error below a field. Its height is always reserved, so that an error moves nothing. */
function InputFieldErrorMessage(props: { obj: InputFieldObj }): ReactNode {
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

function InputFieldHeader({ obj }: { obj: InputFieldObj }): ReactNode {
  if (pagesWithoutHeader.has(obj.page)) return null;
  const textId = textIds[obj.getId()];
  if (textId === undefined)
    throw new Error(`textValue() for header, input-field ${obj.getId()} not supported`);
  return textId && <Div textId={textId} {...inputFieldParams.header} />;
}
