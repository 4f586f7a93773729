import { getIfEventIsOn } from '@/state/analytics/getIfEventIsOn';
import { logEventPostHog } from '@/state/analytics/logEventPostHog';

const EVENT = 'collection_visibility_toggle_pressed';

const texts = {
  'too short': 'Too short to be made public',
  'made public': 'Made public',
  'made private': 'Made private',
};

export function logCollectionVisibilityToggle(whatHappened: keyof typeof texts, collectionId: string): void {
  if (!getIfEventIsOn(EVENT)) return;
  logEventPostHog(EVENT, { collection_id: collectionId, what_happened: texts[whatHappened] });
}
