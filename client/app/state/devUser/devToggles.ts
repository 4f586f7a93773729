import { createStoredToggle } from './createStoredToggle';

/** Whether the label over every page can be seen. It can be pressed in any case. */
export const { get: getDevThingieTextHidden, set: setDevThingieTextHidden } = createStoredToggle(
  'devThingieTextHidden',
  'devThingieTextHidden_v1',
  false,
);

/** Tells that somebody is trying out the analytics. */
export const { get: getAnalyticsTestingEnabled, set: setAnalyticsTestingEnabled } = createStoredToggle(
  'analyticsTestingEnabled',
  'analyticsTestingEnabled_v1',
  true,
);
