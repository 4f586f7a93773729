import type { FirebaseConfig } from '@/platform/services/outsideServices';

/**
 * Addresses and keys that are given when the app is built, as environment variables (see README). An empty one turns
 * its service off. The bundler replaces each `process.env.EXPO_PUBLIC_…` by its value, so they are written out here.
 */
export const buildSettings = {
  serverRoot: process.env.EXPO_PUBLIC_SERVER_ROOT ?? '',
  devServerRoot: process.env.EXPO_PUBLIC_DEV_SERVER_ROOT ?? '',
  usesDevServer: process.env.EXPO_PUBLIC_USES_DEV_SERVER === '1',
  /** Where sign videos and pictures lie; empty means: at the app's own server. */
  bucketRoot: process.env.EXPO_PUBLIC_BUCKET_ROOT ?? '',
  shareUrl: process.env.EXPO_PUBLIC_SHARE_URL ?? '',
  appStoreUrl: process.env.EXPO_PUBLIC_APP_STORE_URL ?? '',
  feedbackUrl: process.env.EXPO_PUBLIC_FEEDBACK_URL ?? '',
  sentryDsnWeb: process.env.EXPO_PUBLIC_SENTRY_DSN_WEB ?? '',
  sentryDsnIos: process.env.EXPO_PUBLIC_SENTRY_DSN_IOS ?? '',
  sentryDsnAndroid: process.env.EXPO_PUBLIC_SENTRY_DSN_ANDROID ?? '',
  posthogApiKey: process.env.EXPO_PUBLIC_POSTHOG_API_KEY ?? '',
  posthogHost: process.env.EXPO_PUBLIC_POSTHOG_HOST ?? 'https://eu.i.posthog.com',
  adjustId: process.env.EXPO_PUBLIC_ADJUST_ID ?? '',
  adjustEventTokens: parseRecord(process.env.EXPO_PUBLIC_ADJUST_EVENT_TOKENS),
  /** Of this platform's app in the Firebase console. */
  firebaseConfig: parseFirebaseConfig(process.env.EXPO_PUBLIC_FIREBASE_CONFIG),
  /** Its native project wants the "client token" as well: FACEBOOK_CLIENT_TOKEN. */
  facebookAppId: process.env.EXPO_PUBLIC_FACEBOOK_APP_ID ?? '',
  iosAppId: process.env.EXPO_PUBLIC_IOS_APP_ID ?? '',
  /** The public key that hook code must be signed with (Ed25519, hexadecimal). Without it none runs. */
  hookVerificationKey: process.env.EXPO_PUBLIC_HOOK_VERIFICATION_KEY ?? '',
  /** Epoch milliseconds at which the code was built. */
  codeDateMs: Number(process.env.EXPO_PUBLIC_CODE_DATE_MS) || 1780620650942,
};

function parseFirebaseConfig(text: string | undefined): FirebaseConfig | null {
  return text ? JSON.parse(text) : null;
}

function parseRecord(text: string | undefined): Record<string, string> {
  return text ? JSON.parse(text) : {};
}
