import { logEventPostHog } from '@/state/analytics/logEventPostHog';

const texts = {
  'too short': 'Too short to be made public',
  'made public': 'Made public',
  'made private': 'Made private',
};

export function logCollectionVisibilityToggle(whatHappened: keyof typeof texts, collectionId: string): void {
  const what_happened = texts[whatHappened];
  logEventPostHog('collection_visibility_toggle_pressed', { collection_id: collectionId, what_happened });
}
