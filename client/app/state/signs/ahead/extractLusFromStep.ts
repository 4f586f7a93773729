import { getVideoIdsOfStep, type LessonStep } from '@/state/content/getVideoIdsOfStep';
import type { LanguageUnit } from '@/state/content/LanguageUnit';
import { settings } from '@/state/core/settings';
import type { DownloadableAssetType } from '@/state/core/signAssetTypes';

export interface StepAssets {
  videoIds: string[];
  lusForIllustration: LanguageUnit[];
}

/** The signs and pictures that a step of a lesson or practice shows. */
export function extractLusFromStep(step: LessonStep | null | undefined): StepAssets {
  const lusForIllustration =
    step?.objectType === 'Task' ? (step.getLusOfLuIllustrationsToPreload() ?? []) : [];
  return { videoIds: getVideoIdsOfStep(step), lusForIllustration };
}

export type Asset = [type: DownloadableAssetType, luOrVideoId: LanguageUnit | string];

/** In the order in which they are missed: a still is small and keeps the place of its video. */
export function getAssetsInOrder({ videoIds, lusForIllustration }: StepAssets): Asset[] {
  const stillsAreHidden = settings.dontShowSignImages || settings.dontShowSignImagesWhenVideoNeither;
  const needsStills = !stillsAreHidden || settings.useBackgroundImages;
  return [
    ...(needsStills ? videoIds.map((videoId): Asset => ['SIGN-JPG-IMAGE', videoId]) : []),
    ...lusForIllustration
      .filter((lu) => lu.getConceptId())
      .map((lu): Asset => ['LU-ILLUSTRATION-PNG-IMAGE', lu]),
    ...videoIds.map((videoId): Asset => ['SIGN-MP4-VIDEO', videoId]),
  ];
}
