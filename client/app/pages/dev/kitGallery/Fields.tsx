import type { ReactElement } from 'react';
import { InputField } from '@/components/generic/inputField/InputField';
import { type InputFieldArgs, InputFieldObj } from '@/components/generic/inputField/InputFieldObj';
import { gState } from '@/state/core/gState';
import { setFlashMessage } from '@/state/core/setFlashMessage';
import { Caption } from './Caption';

function createField(args: InputFieldArgs, error?: string): InputFieldObj {
  const field = new InputFieldObj({ onSubmit: () => setFlashMessage('Submitted'), ...args });
  if (error) field.setErrorMessage(error);
  return field;
}

const fields: [string, InputFieldObj][] = [
  ['empty', createField({ id: 'email' })],
  ['correct', createField({ id: 'name', value: 'Ada' })],
  ['wrong', createField({ id: 'auth-code', value: '1234' }, 'The code is not correct')],
  ['search', createField({ id: 'search' })],
  [
    'long value',
    createField({ id: 'collection-title', value: 'Everything that I want to say at breakfast' }),
  ],
];

export function Fields(): ReactElement {
  gState.activeInputFields = fields.slice(0, 3).map(([, field]) => field);
  return (
    <>
      {fields.map(([name, field]) => (
        <Caption key={name} text={name}>
          <InputField obj={field} />
        </Caption>
      ))}
    </>
  );
}
