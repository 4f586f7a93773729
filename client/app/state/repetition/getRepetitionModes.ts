import type { Collection } from '@/state/collections/Collection';
import type { StaticTaskParams } from '@/state/content/data/contentRecords';
import {
  calculateAvailability,
  getPrecachedRepetitionAvailability,
  getVisibleModeKeys,
} from './practiceAvailability';
import { type PracticeModeKey, practiceModeTable } from './practiceModeTable';

/** A kind of practice. Games include their parameters. */
export interface PracticeMode extends Partial<StaticTaskParams> {
  key: PracticeModeKey;
  repetitionType: 'Quiz' | 'Flash-cards' | 'Single-task';
  titleTextId: App.TextId;
  descriptionTextId: App.TextId;
  iconSourceId: App.AssetId;
  iconRotation: string;
  backgroundColor: string;
  borderColor: string;
  isAvailable: boolean;
  disabledReasonTextId?: App.TextId;
}

const MIN_SIGNS = 5;
/** Longest translation that fits on a card of the matching game. */
const LONGEST_TRANSLATION = 17;

/** Returns the kinds of practice for all learned signs, or for a collection. */
export function getRepetitionModes(collection?: Collection | null): PracticeMode[] {
  const { isReady, visibleModeKeys } = collection
    ? { isReady: true, visibleModeKeys: ['quiz', 'flashcards', 'signMatching'] as PracticeModeKey[] }
    : (getPrecachedRepetitionAvailability() ?? calculateAvailability());
  const getDisabledReason = collection
    ? createCollectionTest(collection)
    : () => (isReady ? undefined : 'First you need to do more lessons');
  return getVisibleModeKeys(visibleModeKeys).map((key) => {
    const { descriptionTextIdCollection, iconHeightCW, singleTaskParams, ...row } = practiceModeTable[key];
    const disabledReasonTextId = getDisabledReason(key);
    return {
      key,
      ...row,
      ...(collection && descriptionTextIdCollection && { descriptionTextId: descriptionTextIdCollection }),
      ...singleTaskParams,
      isAvailable: !disabledReasonTextId,
      ...(disabledReasonTextId && { disabledReasonTextId }),
    };
  });
}

function createCollectionTest(collection: Collection): (key: PracticeModeKey) => App.TextId | undefined {
  const hasEnoughSigns = collection.getLuIdSet().size >= MIN_SIGNS;
  const canBeMatched = getNumberOfSignsToMatch(collection) >= MIN_SIGNS;
  return (key) => {
    if (!hasEnoughSigns) return 'First you need to add at least 5 signs';
    if (key === 'signMatching' && !canBeMatched) return 'First you need to add at least 5 non-sentence signs';
    return undefined;
  };
}

function getNumberOfSignsToMatch(collection: Collection): number {
  return collection.getLuArr().filter((lu) => {
    const length = lu.getTranslation()?.length ?? 0;
    return !lu.getIfSentence() && lu.getVideoId() && length > 0 && length <= LONGEST_TRANSLATION;
  }).length;
}
