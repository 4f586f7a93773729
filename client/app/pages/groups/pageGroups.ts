import type { ComponentType } from 'react';
import { afterInteractions } from '@/platform/afterInteractions';

/** Pages whose code is a part of its own of the web app. It comes when one of them is opened, or is fetched ahead. */
export class PageGroup<Pages extends object> {
  loaded?: Pages;

  /** `needs` brings what several groups draw with: it is a part of its own too. */
  constructor(
    private readonly fetch: () => Promise<Pages>,
    private readonly needs?: () => Promise<unknown>,
  ) {}

  async load(): Promise<Pages> {
    if (!this.loaded) {
      const [pages] = await Promise.all([this.fetch(), this.needs?.()]);
      this.loaded = pages;
    }
    return this.loaded;
  }
}

/** A page that comes with its group. */
export class LatePage {
  constructor(
    private readonly group: PageGroup<object>,
    private readonly page: string,
  ) {}

  getLoaded(): ComponentType | undefined {
    return (this.group.loaded as Record<string, ComponentType> | undefined)?.[this.page];
  }

  async load(): Promise<ComponentType> {
    await this.group.load();
    return this.getLoaded()!;
  }
}

const collectionIcons = () => import('@/assets/getCollectionIcon');

/** In the order in which a new learner is likely to need them. */
export const pageGroups = {
  map: new PageGroup(() => import('./map'), collectionIcons),
  guide: new PageGroup(() => import('./guide')),
  practice: new PageGroup(() => import('./practice')),
  dictionary: new PageGroup(() => import('./dictionary'), collectionIcons),
  account: new PageGroup(() => import('./account')),
};

/** So that every page opens at once, also when the connection has gone meanwhile. */
export async function fetchPagesAhead(): Promise<void> {
  for (const group of Object.values(pageGroups)) {
    await afterInteractions();
    await group.load().catch(() => undefined);
  }
}
