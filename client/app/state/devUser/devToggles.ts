import { createStoredToggle } from './createStoredToggle';

/** Whether the developer label over every page is visible. Hidden, it still takes presses. */
export const { get: getDevThingieTextHidden, set: setDevThingieTextHidden } = createStoredToggle(
  'devThingieTextHidden',
  'devThingieTextHidden_v1',
  false,
);

/** Marks analytics events as tests. */
export const { get: getAnalyticsTestingEnabled, set: setAnalyticsTestingEnabled } = createStoredToggle(
  'analyticsTestingEnabled',
  'analyticsTestingEnabled_v1',
  true,
);
