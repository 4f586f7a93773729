import type { OtherTabs } from './otherTabs';
import { PREFIX } from './textStore.web';

export const otherTabs: OtherTabs = {
  onStore: (listener) =>
    window.addEventListener('storage', ({ key }) => {
      if (key?.startsWith(PREFIX)) listener(key.slice(PREFIX.length));
    }),
  restartThisTab: () => window.location.reload(),
};
