import { gState } from '@/state/core/gState';
import { notify } from '@/state/core/notify';
import { updateProgressPercentage } from '@/state/learnFlow/updateProgressPercentage';
import { getLUH } from '@/state/progress/getLUH';
import { FlashCardResponse, type SelfRating } from '@/state/progress/records/completions';
import { LanguageUnitHistory } from '@/state/progress/records/LanguageUnitHistory';
import { saveUserObjectsInABit } from '@/state/progress/saveUserObjectsInABit';
import { addPoints } from '@/state/streaks/addPoints';

/** Turns the card over, to show its sign and the ratings. */
export function pressToSeeFlashCardAnswer(): void {
  gState.flashcardAnswerIsBeingShown = true;
  notify('Changed flashcard-screen');
}

/** Selects a rating, or deselects the selected one. */
export function chooseFlashcardOption(ratingId: SelfRating): void {
  if (!ratingId) throw new Error('b601a1286f');
  const isTakenBack = gState.selectedFlashcardRating === ratingId;
  gState.selectedFlashcardRating = isTakenBack ? null : ratingId;
  if (!isTakenBack) gState.lastFlashcardRating = ratingId;
  notify('Flashcard-option selected/deselected');
}

/** Records the rating and shows the next card. After the last card, ends the session. */
export function respondToFlashCard(): void {
  const { activeFlashcard: lu, nextThingToShow: nextCard, selectedFlashcardRating: selfRating } = gState;
  if (!lu) throw new Error('3a1ecdd28b');
  if (!nextCard) throw new Error('f1c3b91c9f');
  if (nextCard.objectType !== 'LanguageUnit') throw new Error('b4e53e7918');
  Object.assign(gState, {
    activeFlashcard: nextCard,
    flashcardAnswerIsBeingShown: false,
    selectedFlashcardRating: null,
  });
  notify('Changed flashcard-screen');
  if (!selfRating) throw new Error('ddc8e61429');

  gState.LUsRepeatedDuringSession.push(lu);
  const response = new FlashCardResponse({ when: new Date(), textWasShownFirst: true, selfRating });
  const luh = getLUH(lu) ?? new LanguageUnitHistory({ languageUnit: lu });
  luh.userRespondedToFlashCard(response);
  gState.statsObject!.userRespondedToFlashCard();
  const session = gState.activeRepSession;
  if (session) {
    session.addFlashcardResponse(response, lu);
    addPoints({ flashcard: lu });
  }
  saveUserObjectsInABit([luh, gState.statsObject!]);
  if (!session) return;
  updateProgressPercentage();
  if (session.getPercentProgress() >= 100) sendPlaceFinishedRepetition!();
}

globalThis.chooseFlashcardOption = chooseFlashcardOption;
