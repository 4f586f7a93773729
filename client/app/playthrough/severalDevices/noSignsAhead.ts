// Stub of the video prefetchers: simulated devices show no videos, and their clock can jump by a year.
export async function luAssetLoader_homePage(): Promise<void> {}
export async function luAssetLoader_lesson(): Promise<void> {}
