import type { ReactNode } from 'react';
import type { TextId } from '@/texts/table';
import { Div } from '../Div';
import type { InputFieldId, InputFieldObj } from './InputFieldObj';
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

export function InputFieldHeader({ obj }: { obj: InputFieldObj }): ReactNode {
  if (pagesWithoutHeader.has(obj.page)) return null;
  const textId = textIds[obj.getId()];
  if (textId === undefined)
    throw new Error(`textValue() for header, input-field ${obj.getId()} not supported`);
  return textId && <Div textId={textId} {...inputFieldParams.header} />;
}
