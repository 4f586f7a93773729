import { lazy, type ReactNode, Suspense } from 'react';
import { SubComponent } from '@/components/generic/SubComponent';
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
export class DevLayer extends SubComponent<SignLayerProps> {
  subTo = 'DevUserThingie' as const;

  render(): ReactNode {
    if (!globalThis.devBoxLayer || !getIfDevUser()) return null;
    return (
      <Suspense fallback={null}>
        <BoxDevLayer {...this.props} />
      </Suspense>
    );
  }
}
