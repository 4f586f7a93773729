import isEmail from 'validator/lib/isEmail.js';
import { capitalizeWords } from '@/components/generic/text/capitalizeWords';
import { searchForUser } from '@/navFlow/account/searchForUser';
import { doHaptic } from '@/state/core/doHaptic';
import { gState } from '@/state/core/gState';
import { notify } from '@/state/core/notify';
import { type HapticStrength, settings } from '@/state/core/settings';
import { trans } from '@/texts/trans';

export type InputFieldId =
  'email' | 'name' | 'auth-code' | 'collection-title' | 'search' | 'add-lu-search' | 'dev-search';

export interface InputFieldArgs {
  id: InputFieldId;
  value?: string;
  initiallySelected?: boolean;
  /** The field looks selected even without the focus. */
  forceSelect?: boolean;
  /** Submits the form that the field belongs to. */
  onSubmit?: () => void;
  onValueChange?: () => void;
  /** The page that the field belongs to. */
  page?: string;
}

const AUTH_CODE_LENGTH = 4;

const idsWithCapitals: Record<InputFieldId, boolean> = {
  name: true,
  'collection-title': true,
  email: false,
  'auth-code': false,
  search: false,
  'add-lu-search': false,
  'dev-search': false,
};

const isSearchId = (id: InputFieldId) => id.endsWith('search');
const holdsOnlyDigits = (text: string) => /^[0-9]*$/.test(text);

/**
 * State and validation of a form field. Components render it and pass their keyboard events to it. All other code
 * reads and changes the field through it.
 */
export class InputFieldObj {
  readonly id: InputFieldId;
  value: string;
  isSelected: boolean;
  forceSelect: boolean;
  onSubmit?: () => void;
  onValueChange?: () => void;
  page?: string;
  errorMessage: string | null = null;
  /** The error when the field last lost its focus. After one, an email address is validated while typing. */
  errorMessageUponBlur: string | null = null;

  constructor(args: InputFieldArgs) {
    if (!args.id) throw new Error('38636bc0141a1');
    this.id = args.id;
    this.value = args.value ?? '';
    this.forceSelect = !!args.forceSelect;
    this.isSelected = !!args.initiallySelected || this.forceSelect;
    this.onSubmit = args.onSubmit;
    this.onValueChange = args.onValueChange;
    this.page = args.page;
  }

  onChangeText(text: string): void {
    playHaptic(settings.hapticInputField);
    const typed = this.tidyWhileTyping(text);
    const isTaken = this.takes(typed);
    if (isTaken) {
      this.value = typed;
      this.notifyField();
      notify('Form-field-value was updated');
    }
    this.onValueChange?.();
    this.checkWhileTyping(typed);
    // A rejected character doesn't submit the code again
    if (isTaken && this.id === 'auth-code' && this.isValid()) this.onSubmit?.();
  }

  onFocus(): void {
    playHaptic(settings.hapticInputFieldSelection);
    this.isSelected = true;
    if (this.id === 'auth-code' && this.errorMessage && this.value.length === AUTH_CODE_LENGTH) {
      this.value = '';
      this.changeError(null);
    }
    this.notifyField();
  }

  onBlur(): void {
    this.isSelected = false;
    const typed = this.value;
    if (this.id === 'name') this.value = capitalizeWords(typed.trim());
    if (this.id === 'email') {
      this.value = typed.toLowerCase();
      this.changeError(getEmailError(this.value));
    }
    this.errorMessageUponBlur = this.errorMessage;
    this.notifyField();
    // The form's buttons have to update, because a trimmed name can be too short
    if (this.value !== typed) notify('Form-field-value was updated');
  }

  /** Handles the keyboard's submit key: selects another field that is still invalid, else submits the form. */
  onSubmitEditing(): void {
    if (isSearchId(this.id)) return;
    try {
      if (!this.onSubmit) throw new Error('de6235b81f796');
      if (!gState.activeInputFields) throw new Error('8108a8bbe486b');
      const unfinished = this.isValid() && gState.activeInputFields.find((field) => !field.isValid());
      if (unfinished) unfinished.select();
      else this.onSubmit();
    } catch (error) {
      report('dd53e4bc34dc4', error);
    }
  }

  isValid(): boolean {
    switch (this.id) {
      case 'email':
        return isEmail(this.value);
      case 'name':
        return this.value.length >= 2;
      case 'auth-code':
        return this.value.length === AUTH_CODE_LENGTH;
      case 'collection-title':
        return true;
      default:
        throw new Error('314648bc9b');
    }
  }

  getId = () => this.id;
  getValue = () => this.value;
  getErrorMessage = () => this.errorMessage;
  whetherSelected = () => this.isSelected;
  getIfSelected = () => this.isSelected || this.forceSelect;
  getIfEmailField = () => this.id === 'email';
  showAsActiveSearch = () => this.id === 'search' && this.isSelected;

  showAsCorrect(): boolean {
    // An incomplete code is no error yet
    const isComplete = this.value !== '' && (isSearchId(this.id) || this.isValid());
    return this.showsItsState() && !this.isSelected && !this.errorMessage && isComplete;
  }

  showAsWrong(): boolean {
    return this.showsItsState() && !!this.errorMessage;
  }

  autoCapitalize(): boolean {
    if (!(this.id in idsWithCapitals)) throw new Error('q9r8N');
    return idsWithCapitals[this.id];
  }

  setValue(text: string): void {
    this.value = text;
    this.notifyField();
  }

  resetValue(): void {
    this.setValue('');
  }

  select(): void {
    if (this.isSelected) return;
    this.isSelected = true;
    this.notifyField();
  }

  setErrorMessage(text: string | null): void {
    this.errorMessage = text;
    this.notifyField();
    this.notifyError();
  }

  private tidyWhileTyping(text: string): string {
    const isFirstLetterOfName = this.id === 'name' && this.value === '' && text.length === 1;
    if (isFirstLetterOfName) return text.toUpperCase();
    // Keyboards add a space after an email address that they complete
    return this.id === 'email' ? text.trim() : text;
  }

  private takes(text: string): boolean {
    return this.id !== 'auth-code' || holdsOnlyDigits(text);
  }

  private showsItsState(): boolean {
    return this.id !== 'search' && this.id !== 'add-lu-search';
  }

  private checkWhileTyping(typed: string): void {
    if (this.id === 'email') {
      if (isEmail(typed)) searchForUser(typed);
      if (!this.errorMessageUponBlur) return;
    }
    this.changeError(this.getErrorWhileTyping(typed));
  }

  private getErrorWhileTyping(typed: string): string | null {
    if (this.id === 'email') return getEmailError(typed);
    if (this.id === 'name' && isEmail(typed)) return trans('Fill in your first name, not your email');
    if (this.id !== 'auth-code') return null;
    if (!holdsOnlyDigits(typed)) return trans('The correct code contains numbers only');
    return typed.length > AUTH_CODE_LENGTH ? trans('The correct code is only 4 digits long') : null;
  }

  private changeError(error: string | null): void {
    if (error === this.errorMessage) return;
    this.errorMessage = error;
    this.notifyError();
  }

  private notifyField(): void {
    notify(`Form-field ${this.id} was updated`);
  }

  private notifyError(): void {
    notify(`Error-message for input-field ${this.id} was updated`);
  }
}

function getEmailError(address: string): string | null {
  if (!address) return trans('You need to add your e-mail address');
  return isEmail(address) ? null : trans('The e-mail address is not valid');
}

function playHaptic(strength: HapticStrength): void {
  if (strength) doHaptic(strength);
}

/** Returns the field with this id on the active page. */
export function getInputField(id: InputFieldId): InputFieldObj | null {
  return gState.activeInputFields?.find((field) => field.id === id) ?? null;
}

/** Returns the field's value. Throws if the field is missing, unless `canBeMissing`. */
export function getInputFieldValue(id: InputFieldId, canBeMissing?: boolean): string | undefined {
  const field = getInputField(id);
  if (!field && !canBeMissing) throw new Error(`!field, ${id}`);
  return field?.value;
}
