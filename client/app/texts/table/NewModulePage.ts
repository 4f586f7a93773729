import type { TextGroup } from './entries';

export const NewModulePage = {
  'You reached a new module!': { English: 'You reached a new unit!' },
} satisfies TextGroup;
