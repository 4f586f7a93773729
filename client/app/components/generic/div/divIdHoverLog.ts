import { createStoredToggle } from '@/state/devUser/createStoredToggle';

/** Whether developers see the identifier of the element under the pointer in the console. */
export const { get: getDivIdHoverLogEnabled, set: setDivIdHoverLogEnabled } = createStoredToggle(
  'divIdHoverLogEnabled',
  'divIdHoverLogEnabled_v1',
  false,
);
