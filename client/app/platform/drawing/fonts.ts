import { Manjari_700Bold } from '@expo-google-fonts/manjari/700Bold';
import { Outfit_300Light } from '@expo-google-fonts/outfit/300Light';
import { Outfit_400Regular } from '@expo-google-fonts/outfit/400Regular';
import { Outfit_500Medium } from '@expo-google-fonts/outfit/500Medium';
import { Outfit_600SemiBold } from '@expo-google-fonts/outfit/600SemiBold';
import { Outfit_700Bold } from '@expo-google-fonts/outfit/700Bold';
import * as Font from 'expo-font';

/** Font faces by the names used in styles. */
const faces = {
  Light: Outfit_300Light,
  Regular: Outfit_400Regular,
  Medium: Outfit_500Medium,
  SemiBold: Outfit_600SemiBold,
  Bold: Outfit_700Bold,
  Manjari: Manjari_700Bold,
  normal: Outfit_400Regular,
};

export const fonts = {
  /** Rejects if a file can't be read. */
  load: (): Promise<void> => Font.loadAsync(faces),
  getIfLoaded: (face: keyof typeof faces): boolean => Font.isLoaded(face),
};
