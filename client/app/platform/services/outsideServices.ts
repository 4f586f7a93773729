import { adjust } from './adjust';
import { facebook } from './facebook';
import { firebase } from './firebase';
import { nativeCrashes } from './nativeCrashes';

/** Tells which advertisement brought a learner here. */
export interface AttributionService {
  /** `tell` gets what the service answers, each answer under its name. */
  start(appToken: string, isSandbox: boolean, tell: (answer: string, payload: unknown) => void): void;
  track(eventToken: string, revenue?: { amount: number; currency: string }): void;
  /** Waits until the service knows it, which may be never. */
  getDeviceId(): Promise<string | null>;
  /** For developers who look for what is wrong with it. */
  getIfEnabled?(): Promise<boolean>;
  getAttribution?(): Promise<unknown>;
  /** Apple's number for the learner's answer. Only iOS asks. */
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
  /** Before, it gathers nothing. */
  start(config: FirebaseConfig): void;
  logEvent(name: string, params: Record<string, unknown>): Promise<void>;
  logSignUp(method: string): Promise<void>;
  logLogin(method: string): Promise<void>;
}

export interface FacebookService {
  start(appId: string): void;
  /** What iOS was told about tracking. Android decides by itself. */
  allowTracking(isAllowed: boolean): void;
  logCompletedRegistration(method: string): void;
}

/** Reports when the app dies below its own code. What goes wrong in that code, the app reports itself. */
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
 * Services of others, which only phones have. A build without the key of one doesn't have it: tools/outsideServices.js
 * leaves its package out. Each package is loaded when it is first used.
 */
export const outsideServices: OutsideServices = {
  attribution: process.env.EXPO_PUBLIC_ADJUST_ID ? adjust : undefined,
  firebase: process.env.EXPO_PUBLIC_FIREBASE_CONFIG ? firebase : undefined,
  facebook: process.env.EXPO_PUBLIC_FACEBOOK_APP_ID ? facebook : undefined,
  nativeCrashes,
};
