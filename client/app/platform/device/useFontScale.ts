import { useWindowDimensions } from 'react-native';

/** Returns the system's font scale. */
export const useFontScale = (): number => useWindowDimensions().fontScale;
