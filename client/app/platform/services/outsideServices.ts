import { adjust } from './adjust';
import { facebook } from './facebook';
import { firebase } from './firebase';
import { nativeCrashes } from './nativeCrashes';

/** Attribution: reports which advertisement led to an installation. */
export interface AttributionService {
  /** `tell` is called with the name and the payload of each reply. */
  start(appToken: string, isSandbox: boolean, tell: (answer: string, payload: unknown) => void): void;
  track(eventToken: string, revenue?: { amount: number; currency: string }): void;
  /** Resolves when the service knows the id, which may be never. */
  getDeviceId(): Promise<string | null>;
  /** For debugging. */
  getIfEnabled?(): Promise<boolean>;
  getAttribution?(): Promise<unknown>;
  /** Apple's code for the learner's answer to the tracking prompt. iOS only. */
  getTrackingStatus?(): Promise<number>;
  requestTracking?(): Promise<number>;
}

export interface FirebaseConfig {
  apiKey: string;
  authDomain: string;
  databaseURL: string;
  projectId: string;
  storageBucket: string;
  messagingSenderId: string;
  appId: string;
}

export interface FirebaseService {
  /** Firebase collects no data before this call. */
  start(config: FirebaseConfig): void;
  logEvent(name: string, params: Record<string, unknown>): Promise<void>;
  logSignUp(method: string): Promise<void>;
  logLogin(method: string): Promise<void>;
}

export interface FacebookService {
  start(appId: string): void;
  /** The learner's answer to the tracking prompt of iOS. Not needed on Android. */
  allowTracking(isAllowed: boolean): void;
  logCompletedRegistration(method: string): void;
}

/** Reports native crashes. The app itself reports JavaScript errors. */
export interface NativeCrashService {
  start(dsn: string, release: string): void;
}

interface OutsideServices {
  attribution?: AttributionService;
  firebase?: FirebaseService;
  facebook?: FacebookService;
  nativeCrashes?: NativeCrashService;
}

/**
 * Third-party services, on phones only. Without its key, a service isn't part of the build: tools/outsideServices.js
 * leaves its package out. Each package is loaded on first use.
 */
export const outsideServices: OutsideServices = {
  attribution: process.env.EXPO_PUBLIC_ADJUST_ID ? adjust : undefined,
  firebase: process.env.EXPO_PUBLIC_FIREBASE_CONFIG ? firebase : undefined,
  facebook: process.env.EXPO_PUBLIC_FACEBOOK_APP_ID ? facebook : undefined,
  nativeCrashes,
};
