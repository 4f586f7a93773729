import type { ComponentType } from 'react';
import { type AssetId, assets } from '@/assets/assets';
import { preparePicturesOf } from '@/assets/preparePicturesOf';
import { afterInteractions } from '@/platform/device/afterInteractions';
import { loadWholeCourse } from '@/state/content/loadWholeCourse';

/** Pages whose code is a part of its own of the web app. It comes when one of them is opened, or is fetched ahead. */
export class PageGroup<Pages extends object> {
  loaded?: Pages;

  /** `bringNeeds` brings what several groups build on: the whole course, and pictures. */
  constructor(
    private readonly fetch: () => Promise<Pages>,
    private readonly bringNeeds?: () => Promise<unknown>,
  ) {}

  async load(): Promise<Pages> {
    if (!this.loaded) {
      const [pages] = await Promise.all([this.fetch(), this.bringNeeds?.()]);
      this.loaded = pages;
    }
    return this.loaded;
  }

  /** As far as it is there. */
  getPage(name: string): ComponentType | undefined {
    return (this.loaded as Record<string, ComponentType> | undefined)?.[name];
  }
}

const withCourse = () => loadWholeCourse();
const withCourseAndIcons = () => Promise.all([loadWholeCourse(), import('@/assets/getCollectionIcon')]);

/** In the order in which a new learner is likely to need them. */
export const pageGroups = {
  map: new PageGroup(() => import('./map'), withCourseAndIcons),
  guide: new PageGroup(() => import('./guide')),
  practice: new PageGroup(() => import('./practice'), withCourse),
  dictionary: new PageGroup(() => import('./dictionary'), withCourseAndIcons),
  account: new PageGroup(() => import('./account'), withCourse),
};

/** Without them the map is empty, and lessons lack their crosses and checks, and praise its animations. */
const smallPictures =
  /^(Emoji|InputField_|LessonTile_|Lottie_|Shape_|ShareIcon|TaskAsset_WordButton|TopBar_)/;

/** So that every page opens at once, also when the connection has gone meanwhile. */
export async function fetchPagesAhead(): Promise<void> {
  for (const group of Object.values(pageGroups)) {
    await afterInteractions();
    await group.load().catch(() => undefined);
  }
  preparePicturesOf(Object.keys(assets.assets).filter((id): id is AssetId => smallPictures.test(id)));
  await afterInteractions();
  pageGroups.map.loaded?.drawMapAhead();
}
