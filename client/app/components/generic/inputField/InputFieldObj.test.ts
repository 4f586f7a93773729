import { gState } from '@/state/core/gState';
import { type InputFieldId, InputFieldObj } from './InputFieldObj';

const onSubmit = jest.fn();
const create = (id: InputFieldId, value?: string) => new InputFieldObj({ id, value, onSubmit });

beforeEach(() => {
  onSubmit.mockClear();
  gState.activeInputFields = null;
});

test.each<[InputFieldId, string, string, string, string | null]>([
  ['name', '', 'a', 'A', null],
  ['name', '', 'ab', 'ab', null],
  ['name', '', 'ada@example.org', 'ada@example.org', 'Fill in your first name, not your email'],
  ['auth-code', '12', '12x', '12', 'The correct code contains numbers only'],
  ['auth-code', '', '12345', '12345', 'The correct code is only 4 digits long'],
  ['email', '', 'no address', 'no address', null],
  ['email', 'ada', 'ada@example.org ', 'ada@example.org', null],
])('%s with "%s": typing "%s" gives "%s" and the error %s', (id, value, typed, newValue, error) => {
  const field = create(id, value);
  field.onChangeText(typed);
  expect([field.getValue(), field.getErrorMessage()]).toEqual([newValue, error]);
  expect(onSubmit).not.toHaveBeenCalled();
});

test('an email address is validated when the field loses the focus, and from then on while typing', () => {
  const field = create('email');
  const type = (text: string) => {
    field.onChangeText(text);
    return field.getErrorMessage();
  };
  expect(type('Ada@')).toBeNull();
  field.onBlur();
  expect(field.getErrorMessage()).toBe('The e-mail address is not valid');
  expect(type('')).toBe('You need to add your e-mail address');
  expect(type('Ada@Example.org')).toBeNull();
  field.onBlur();
  expect(field.getValue()).toBe('ada@example.org');
  expect(field.showAsCorrect()).toBe(true);
  expect(type('ada@')).toBeNull();
});

test('a complete code is submitted once, and cleared after an error', () => {
  const field = create('auth-code', '123');
  field.onBlur();
  expect(field.showAsCorrect()).toBe(false);
  field.onChangeText('1234');
  expect(field.showAsCorrect()).toBe(true);
  field.onChangeText('1234x');
  expect(onSubmit).toHaveBeenCalledTimes(1);
  field.setErrorMessage('The code is not correct');
  field.onFocus();
  expect([field.getValue(), field.getErrorMessage()]).toEqual(['', null]);
});

test('a name is trimmed when the field loses the focus', () => {
  const field = create('name', ' ada  maria ');
  field.onBlur();
  expect(field.getValue()).toBe('Ada  Maria');
});

test('the submit key leads to the first unfinished field, then submits', () => {
  const name = create('name', 'Ada');
  const email = create('email');
  gState.activeInputFields = [name, email];
  name.onSubmitEditing();
  expect(email.whetherSelected()).toBe(true);
  expect(onSubmit).not.toHaveBeenCalled();
  email.onChangeText('ada@example.org');
  name.onSubmitEditing();
  expect(onSubmit).toHaveBeenCalledTimes(1);
});
