import { lazy, type ReactNode, Suspense } from 'react';
import { useTopics } from '@/components/generic/useTopics';
import type { SignLayerProps } from '@/components/signBox/BoxProps';
import { getIfDevUser } from '@/state/devUser/getIfDevUser';

const nothing = () => null;

/** Loaded only when a developer turns it on. */
const BoxDevLayer = lazy(() =>
  import('../dev/BoxDevLayer').then(
    (module) => ({ default: module.BoxDevLayer as React.ComponentType<SignLayerProps> }),
    () => ({ default: nothing }),
  ),
);

/**
 * Updates at once: the developer panel sends "ALL_FIELDS", which calls every listener. Never subscribe to "ALL_FIELDS"
 * itself: then only its own listeners are called.
 */
export function DevLayer(props: SignLayerProps): ReactNode {
  useTopics('DevUserThingie');
  if (!globalThis.devBoxLayer || !getIfDevUser()) return null;
  return (
    <Suspense fallback={null}>
      <BoxDevLayer {...props} />
    </Suspense>
  );
}
