import { setAlertDropup } from '@/components/generic/overlay/setAlertDropup';
import type { Collection } from '@/state/collections/Collection';
import { enterRepetition, type PracticeRequest } from '@/state/repetition/enterRepetition';
import type { PracticeMode } from '@/state/repetition/getRepetitionModes';
import { practiceModeTable } from '@/state/repetition/practiceModeTable';

/** Starts this kind of practice, or shows why it is unavailable. */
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

/** Starts a session. If that fails, for example with too few signs for a game, shows an error and stays on the page. */
export function enterPractice(request: PracticeRequest): void {
  enterRepetition(request).catch((error) => {
    report('enterRepetition', error);
    setAlertDropup({ bodyTextId: 'Oops! Something went wrong.' });
  });
}
