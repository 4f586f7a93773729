import { build } from '@/platform/device/build';
import { strEndsWithX } from '@/state/basics/strings';
import { gState } from '@/state/core/gState';
import { settings } from '@/state/core/settings';

/*
 * Who counts as a developer is configuration. An empty setting matches nobody, and an address counts only when its owner
 * proved it with a mailed code.
 */

function getProvenEmail(): string | null {
  return gState.loggedInWithoutCode ? null : gState.userEmail;
}

/** Developers see diagnostics and the developer panel. */
export function getIfDevUser(): boolean {
  if (typeof globalThis.devUserOverride === 'boolean') return globalThis.devUserOverride;
  if (getIfVimmo()) return true;
  const email = getProvenEmail();
  if (!email) return false;
  if (settings.devUserEmails.includes(email)) return true;
  return (
    getIfInDomain(email, settings.devUserEmailDomain) && !settings.devUserEmailExceptions.includes(email)
  );
}

/** The narrower test for one named developer. Hook code gets it too. */
export function getIfVimmo(): boolean {
  return build.isDev || calculateIfUserIsVimmo();
}

export function calculateIfUserIsVimmo(): boolean {
  const { namedDeveloperNameFragment, namedDeveloperEmails, namedDeveloperDeviceName } = settings;
  if (getIfBuildIsFresh()) return true;
  const email = getProvenEmail();
  if (email && namedDeveloperEmails.includes(email)) return true;
  if (email && namedDeveloperNameFragment && email.includes(namedDeveloperNameFragment)) {
    if (getIfInDomain(email, settings.devUserEmailDomain)) return true;
  }
  return !!namedDeveloperDeviceName && gState.appInstance?.getId() === namedDeveloperDeviceName;
}

/** The developers can open a build to whoever tries it in its first hours. A clock from before the build is wrong. */
function getIfBuildIsFresh(): boolean {
  const { codeDateMs, devMS } = settings;
  return codeDateMs <= Date.now() && Date.now() < devMS;
}

function getIfInDomain(email: string, domain: string): boolean {
  return !!domain && strEndsWithX(email, `@${domain}`);
}

/** Developer pages are open to developers and their colleagues. */
export function getIfMayUseDevPages(): boolean {
  if (build.isDev || getIfDevUser()) return true;
  return !!gState.authToken && emailIsKestrune(getProvenEmail()?.toLowerCase());
}

export function emailIsKestrune(email: string | null | undefined): boolean {
  const [name, domain, ...rest] = email?.split('@') ?? [];
  return !!name && !!domain && !rest.length && settings.devAccessEmailDomains.includes(domain.trim());
}
