import { build } from '@/platform/device/build';
import { request } from '@/platform/outside/http';
import { devParams } from '@/state/core/devParams';
import { editionData } from '@/state/core/editionData';

const LOCAL_SERVER_PORT = process.env.EXPO_PUBLIC_LOCAL_SERVER_PORT ?? 8080;
const STATUS_TIMEOUT_MS = 2000;

let serverRoot: string | null = null;

/** Returns the root URL of the app's server. Determined once. */
export function getServerRoot(): string {
  serverRoot ??= findServerRoot();
  if (!serverRoot) throw new Error('8fe143df36');
  return serverRoot;
}

function findServerRoot(): string | null {
  if (build.isDev && devParams.devServerRootOverwrite?.trim()) return devParams.devServerRootOverwrite.trim();
  if (!build.isWeb) return editionData.serverRoot || null;
  if (!build.isDev) return window.location.origin;
  const localRoot = `http://${window.location.hostname}:${LOCAL_SERVER_PORT}`;
  return globalThis.isLocalServerOn === false ? getDevServerRoot() || localRoot : localRoot;
}

export function getDevServerRoot(): string {
  return editionData.devServerRoot;
}

export function getUrlPrivacyPolicy(): string {
  return `${getServerRoot()}/privacy-policy`;
}

export function getUrlTermsOfService(): string {
  return `${getServerRoot()}/terms-of-service`;
}

export async function canReachOurServer(): Promise<boolean> {
  try {
    const reply = await request(`${getServerRoot()}/api/serverStatus`, { timeoutMs: STATUS_TIMEOUT_MS });
    return (reply as { status?: unknown } | null)?.status === 'ok';
  } catch {
    return false;
  }
}
