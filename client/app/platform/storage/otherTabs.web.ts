import type { OtherTabs } from './otherTabs';
import { PREFIX } from './textStore.web';

export const otherTabs: OtherTabs = {
  onStore: (listener) =>
    window.addEventListener('storage', ({ key, newValue }) => {
      if (key?.startsWith(PREFIX)) listener(key.slice(PREFIX.length), newValue);
    }),
  onWayBack: (listener) =>
    window.addEventListener('pageshow', ({ persisted }) => {
      if (persisted) listener();
    }),
  restartThisTab: () => window.location.reload(),
};
