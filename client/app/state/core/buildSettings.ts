import type { FirebaseConfig } from '@/platform/services/outsideServices';

/**
 * URLs and keys that are set at build time as environment variables (see README). An empty one turns its service off.
 * The bundler only replaces `process.env.EXPO_PUBLIC_…` where it is written out.
 */
export const buildSettings = {
  serverRoot: process.env.EXPO_PUBLIC_SERVER_ROOT ?? '',
  devServerRoot: process.env.EXPO_PUBLIC_DEV_SERVER_ROOT ?? '',
  usesDevServer: process.env.EXPO_PUBLIC_USES_DEV_SERVER === '1',
  /** URL of the sign videos and pictures. Empty: the app's own server. */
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
  /** The config of this platform's app from the Firebase console. */
  firebaseConfig: parseFirebaseConfig(process.env.EXPO_PUBLIC_FIREBASE_CONFIG),
  /** Phone builds also need FACEBOOK_CLIENT_TOKEN, see app.config.ts. */
  facebookAppId: process.env.EXPO_PUBLIC_FACEBOOK_APP_ID ?? '',
  iosAppId: process.env.EXPO_PUBLIC_IOS_APP_ID ?? '',
  /** The public key for signatures of hook code (Ed25519, hexadecimal). Without it, no hook code runs. */
  hookVerificationKey: process.env.EXPO_PUBLIC_HOOK_VERIFICATION_KEY ?? '',
  /** Build time in epoch milliseconds. */
  codeDateMs: Number(process.env.EXPO_PUBLIC_CODE_DATE_MS) || 1780620650942,
};

function parseFirebaseConfig(text: string | undefined): FirebaseConfig | null {
  return text ? JSON.parse(text) : null;
}

function parseRecord(text: string | undefined): Record<string, string> {
  return text ? JSON.parse(text) : {};
}
