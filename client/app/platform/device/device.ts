import { nativeBuildVersion } from 'expo-application';
import Constants from 'expo-constants';
import { deviceName, deviceYearClass, isDevice, modelName } from 'expo-device';

/** What the device tells about itself and about the installed app. */
export interface DeviceFacts {
  /** The name that its owner gave it. */
  name: string | null;
  model: string | null;
  /** The year in which hardware of this class was new. */
  yearClass: number | null;
  /** An emulator is not physical. */
  isPhysical: boolean;
  nativeBuildVersion: string | null;
  appOwnership: string | null;
}

export const device: DeviceFacts = {
  name: deviceName,
  model: modelName,
  yearClass: deviceYearClass,
  isPhysical: isDevice,
  nativeBuildVersion,
  appOwnership: Constants.appOwnership,
};
