import * as StoreReview from 'expo-store-review';

/**
 * Requests the system's dialog for rating the app. Returns false if there is none. The system shows it only a few times
 * a year.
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
