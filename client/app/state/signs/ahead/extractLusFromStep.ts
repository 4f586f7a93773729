import type { ChatStep } from '@/state/content/ChatStep';
import type { ConversationStep } from '@/state/content/ConversationStep';
import type { LanguageUnit } from '@/state/content/LanguageUnit';
import { settings } from '@/state/core/settings';
import type { LearnThing } from '@/state/learnFlow/types';
import type { DownloadableAssetType } from '@/state/signs/files/types';

export type LessonStep = LearnThing | ChatStep | ConversationStep;

export interface StepAssets {
  videoIds: string[];
  lusForIllustration: LanguageUnit[];
}

/** The signs and pictures that a step of a lesson or practice shows. */
export function extractLusFromStep(step: LessonStep | null | undefined): StepAssets {
  const lusForIllustration =
    step?.objectType === 'Task' ? (step.getLusOfLuIllustrationsToPreload() ?? []) : [];
  return { videoIds: getVideoIds(step).filter((videoId) => videoId !== undefined), lusForIllustration };
}

function getVideoIds(step: LessonStep | null | undefined): (string | undefined)[] {
  switch (step?.objectType) {
    case 'Task':
      return (step.getLusOfSignsToPreload() ?? []).map((lu) => lu.getVideoId());
    case 'LanguageUnit':
      return [step.getVideoId()];
    case 'LessonInfoScreen':
      return step.getSignsToShow().map((lu, index) => step.getVideoIdToShow(index) ?? lu.getVideoId());
    case 'ChatStep':
      return [step.getVideoId() ?? step.getLU()?.getVideoId()];
    case 'ConversationStep':
      return step.getVideoIds();
    default:
      return [];
  }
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
