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

/** Returns whether the user is a developer, who sees diagnostics and the developer panel. */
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

/** Returns whether the user is one certain developer. Also for hook code. */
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

/** Returns whether the build is hours old, when all testers may count as developers. Ignores wrong clocks. */
function getIfBuildIsFresh(): boolean {
  const { codeDateMs, devMS } = settings;
  return codeDateMs <= Date.now() && Date.now() < devMS;
}

function getIfInDomain(email: string, domain: string): boolean {
  return !!domain && strEndsWithX(email, `@${domain}`);
}

/** Returns whether the user may open developer pages: developers and their colleagues. */
export function getIfMayUseDevPages(): boolean {
  if (build.isDev || getIfDevUser()) return true;
  return !!gState.authToken && emailIsKestrune(getProvenEmail()?.toLowerCase());
}

export function emailIsKestrune(email: string | null | undefined): boolean {
  const [name, domain, ...rest] = email?.split('@') ?? [];
  return !!name && !!domain && !rest.length && settings.devAccessEmailDomains.includes(domain.trim());
}
