import { setAlertDropup } from '@/components/generic/overlay/setAlertDropup';
import type { Collection } from '@/state/collections/Collection';
import { enterRepetition, type PracticeRequest } from '@/state/repetition/enterRepetition';
import type { PracticeMode } from '@/state/repetition/getRepetitionModes';
import { practiceModeTable } from '@/state/repetition/practiceModeTable';

/** Begins a practice of that kind, or tells why it is not available. */
export function startPractice(mode: PracticeMode, collection?: Collection | null): void {
  if (!mode.isAvailable) {
    setAlertDropup({ bodyTextId: mode.disabledReasonTextId ?? 'Not available' });
    return;
  }
  const { singleTaskParams } = practiceModeTable[mode.key];
  enterPractice({
    isTaskRepetition: mode.repetitionType === 'Quiz',
    isFlashcardRepetition: mode.repetitionType === 'Flash-cards',
    isSingleTaskRepetition: Boolean(singleTaskParams),
    singleTaskParams,
    collection,
  });
}

/** Too few signs can be left for a game, for example. Then the learner stays where they are. */
export function enterPractice(request: PracticeRequest): void {
  enterRepetition(request).catch((error) => {
    report('enterRepetition', error);
    setAlertDropup({ bodyTextId: 'Oops! Something went wrong.' });
  });
}
