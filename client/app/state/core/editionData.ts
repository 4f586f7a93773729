import { jpgSources, mp4Sources, pngIllustrations } from '@/content/videoAssets/US/builtInSigns.generated';
import { build } from '@/platform/device/build';
import { buildSettings } from './buildSettings';
import { letterLengthData } from './letterLengthData.generated';

/** Values that differ between editions. */
export const editionIdentity = {
  serverId: 'kestrune-us',
  signLanguage: 'American_Sign_Language',
  mainCountry: 'US',
  language: 'American',
  appName: 'ASL Ottel',
  buildFolder: 'US',
  packageName: 'com.pellaro.us',
  appStoreUrl: buildSettings.appStoreUrl,
  playStoreUrl: 'https://play.google.com/store/apps/details?id=com.pellaro.us&gl=US&hl=en_US',
  flag: '🇺🇸',
  isUS: true,
  isEnglishSpeaking: true,
  isHighIncomeCountry: true,
  /** Modules whose position in the course is greater than this need a logged-in user. */
  moduleAuthNotRequiredCount: 2,
};

/** Modules with one of these tags are part of the course. */
const versionTags = ['DEC-24', 'FEB-25', 'DEC-24', 'MAY-25', 'JUL-25'];

const serviceIds = {
  sentryDsn: {
    web: buildSettings.sentryDsnWeb,
    ios: buildSettings.sentryDsnIos,
    android: buildSettings.sentryDsnAndroid,
  },
  feedbackUrl: buildSettings.feedbackUrl,
  adjustId: buildSettings.adjustId,
  facebookAppId: buildSettings.facebookAppId,
  iosAppId: buildSettings.iosAppId,
};

/** Lets the web app start before the server's reply, which contains the URL of the signs. */
const ownBucketRoot = build.isWeb && !build.isDev ? `${window.location.origin}/bucket` : '';

const roots = {
  serverRoot: buildSettings.serverRoot,
  devServerRoot: buildSettings.devServerRoot,
  shareUrl: buildSettings.shareUrl,
  bucketRoot: buildSettings.bucketRoot || ownBucketRoot,
};

/** Events that the attribution service counts. Each has a token of its own, a build setting; without it none is sent. */
const attributionEvents = [
  'account_authentication',
  'finished_2nd_lesson',
  'finished_1st_module',
  'finished_2nd_module',
  'finished_3rd_module',
  'streak_of_2',
  'streak_of_3',
  'streak_of_4',
  'streak_of_5',
  'streak_of_7',
  'streak_of_10',
  'test_event',
  'test_revenue_event',
] as const;

export type AttributionEvent = (typeof attributionEvents)[number];

const adjustEvents = Object.fromEntries(
  attributionEvents.map((event) => [event, buildSettings.adjustEventTokens[event] ?? '']),
) as Record<AttributionEvent, string>;

const abParamOverrides = {
  conversationLesson: { tasksEnabled: true },
  repetition: {
    includeFingerspellingModes: build.isDev || buildSettings.usesDevServer,
    includeAlphabetModes: true,
  },
  HomePage: { showPathIllustrations: true },
};

/** Everything that differs between the editions. Its keys are read from `settings`. */
export const editionData = {
  adjustEvents,
  abParamOverrides,
  ...editionIdentity,
  versionTags,
  ...serviceIds,
  includeBrowsePage: true,
  ...roots,
  joinClassroomSlug: 'join-classroom',
  /** Frame rates of the videos that signers record, and of those that learners see. */
  sourceRate: 30,
  destinyRate: 30,
  letterLengthData,
  // Signs that come with the app, so that the first lesson needs no network
  jpgSources,
  mp4Sources,
  pngIllustrations,
};
