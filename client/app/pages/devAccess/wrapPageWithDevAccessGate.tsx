import type { ComponentType } from 'react';
import { browserHistory } from '@/platform/touch/browserHistory';
import { settings } from '@/state/core/settings';
import { DevAccessGate } from './DevAccessGate';

type GatedPage<Props> = ComponentType<Props> & { __hasDevAccessGate?: true };

/** Shows a page to developers only. Keeps its static members. Wrapping twice has no further effect. */
export function wrapPageWithDevAccessGate<Props extends object>(Wrapped: GatedPage<Props>): GatedPage<Props> {
  if (!Wrapped || Wrapped.__hasDevAccessGate) return Wrapped;
  const DevAccessGateWrapper: GatedPage<Props> = (props: Props) =>
    getIfShouldBypassDevAccessGate() ? (
      <Wrapped {...props} />
    ) : (
      <DevAccessGate>
        <Wrapped {...props} />
      </DevAccessGate>
    );
  const { name, length, prototype, ...members } = Object.getOwnPropertyDescriptors(Wrapped);
  Object.defineProperties(DevAccessGateWrapper, members);
  DevAccessGateWrapper.__hasDevAccessGate = true;
  DevAccessGateWrapper.displayName = `${Wrapped.displayName || Wrapped.name || 'DevPage'}WithDevAccessGate`;
  return DevAccessGateWrapper;
}

/** Returns whether this is the developers' own web deployment, which has no log-in. */
export function getIfShouldBypassDevAccessGate(): boolean {
  const { devWebHostMarker, disableLogin } = settings;
  return !!disableLogin && !!devWebHostMarker && !!browserHistory?.getHost().includes(devWebHostMarker);
}
