/** Events from other tabs. They share the stored texts, but each has its own app state. */
export interface OtherTabs {
  /** Calls the listener for each text that another tab stores, or removes: then `text` is null. */
  onStore(listener: (key: string, text: string | null) => void): void;
  /** Calls the listener when the browser restores this page from its back/forward cache, where it got no events. */
  onWayBack(listener: () => void): void;
  /** Reloads the app of this tab, from the stored state. */
  restartThisTab(): void;
}

/** Phones have no tabs. */
export const otherTabs: OtherTabs = {
  onStore() {},
  onWayBack() {},
  restartThisTab() {},
};
