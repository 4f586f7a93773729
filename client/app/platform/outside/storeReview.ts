import * as StoreReview from 'expo-store-review';

/**
 * Asks the phone's system to let the learner rate the app. False where it can't. The system decides whether anything
 * shows: it asks nobody more than a few times a year.
 */
export async function requestStoreReview(): Promise<boolean> {
  try {
    if (!(await StoreReview.isAvailableAsync())) return false;
    await StoreReview.requestReview();
    return true;
  } catch {
    return false;
  }
}
