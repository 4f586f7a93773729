import { lazy, type ReactElement, Suspense } from 'react';
import type { SignLayerProps } from '../BoxProps';

const nothing = () => null;

/** A tool of the makers, fetched when one of them switches it on. */
const BoxDevLayer = lazy(() =>
  import('../dev/BoxDevLayer').then(
    (module) => ({ default: module.BoxDevLayer as React.ComponentType<SignLayerProps> }),
    () => ({ default: nothing }),
  ),
);

export function LazyBoxDevLayer(props: SignLayerProps): ReactElement {
  return (
    <Suspense fallback={null}>
      <BoxDevLayer {...props} />
    </Suspense>
  );
}
