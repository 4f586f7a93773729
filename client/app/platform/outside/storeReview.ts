import * as StoreReview from 'expo-store-review';

/** Requests the system's rating dialog, which shows a few times a year. Returns false if there is none. */
export async function requestStoreReview(): Promise<boolean> {
  try {
    if (!(await StoreReview.isAvailableAsync())) return false;
    await StoreReview.requestReview();
    return true;
  } catch {
    return false;
  }
}
