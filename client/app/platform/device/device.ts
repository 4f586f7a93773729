import { nativeBuildVersion } from 'expo-application';
import Constants from 'expo-constants';
import { deviceName, deviceYearClass, isDevice, modelName } from 'expo-device';

/** Facts about the device and the installed app. */
export interface DeviceFacts {
  /** The device's name, as set by its owner. */
  name: string | null;
  model: string | null;
  /** The year in which devices with such hardware were new. */
  yearClass: number | null;
  /** False for an emulator. */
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
