import { lazy, type ReactNode, Suspense } from 'react';
import { SubComponent } from '@/components/generic/SubComponent';
import type { SignLayerProps } from '@/components/signBox/BoxProps';
import { getIfDevUser } from '@/state/devUser/getIfDevUser';

const nothing = () => null;

/** A tool of the developers, fetched when one of them switches it on. */
const BoxDevLayer = lazy(() =>
  import('../dev/BoxDevLayer').then(
    (module) => ({ default: module.BoxDevLayer as React.ComponentType<SignLayerProps> }),
    () => ({ default: nothing }),
  ),
);

/**
 * The sign that is on screen shows it at once: presses in the developers' panel are told to all, whatever topic they
 * follow. Nobody may follow "ALL_FIELDS" itself, or else nobody but them would hear of it.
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
