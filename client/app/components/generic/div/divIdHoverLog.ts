import { createStoredToggle } from '@/state/devUser/createStoredToggle';

/** Whether the console logs the `divId` of the element under the pointer. */
export const { get: getDivIdHoverLogEnabled, set: setDivIdHoverLogEnabled } = createStoredToggle(
  'divIdHoverLogEnabled',
  'divIdHoverLogEnabled_v1',
  false,
);
