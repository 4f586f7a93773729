import type { Spec } from '@sentry/react-native/dist/js/NativeRNSentry';
import { TurboModuleRegistry } from 'react-native';
import type { NativeCrashService } from './outsideServices';

export const nativeCrashes: NativeCrashService = {
  start(dsn, release) {
    // Uses only the native module of the package. Its JavaScript part is never loaded
    const sdk = TurboModuleRegistry.get<Spec>('RNSentry');
    const options = {
      dsn,
      release,
      maxBreadcrumbs: 0,
      enableAutoSessionTracking: false,
      sendDefaultPii: false,
    };
    sdk?.initNativeSdk(options).catch(() => {});
  },
};
