const EVENT = 'collection_visibility_toggle_pressed';

const texts = {
  'too short': 'Too short to be made public',
  'made public': 'Made public',
  'made private': 'Made private',
};

export function logCollectionVisibilityToggle(whatHappened: keyof typeof texts, collectionId: string): void {
  if (!globalThis.getIfEventIsOn?.(EVENT)) return;
  globalThis.logEventPostHog?.(EVENT, { collection_id: collectionId, what_happened: texts[whatHappened] });
}
