import { Image } from 'expo-image';
import type { ReactElement } from 'react';
import type { ImageSourcePropType, ImageStyle } from 'react-native';

export interface PictureProps {
  /** A URL, or the return value of `require` for an image file. */
  source: string | ImageSourcePropType;
  style: ImageStyle;
  /** "contain" by default. */
  fit?: 'contain' | 'cover';
  onLoad?: () => unknown;
  onError?: (error: unknown) => void;
}

/** An image file, also an animated one. */
export function Picture({ source, style, fit = 'contain', onLoad, onError }: PictureProps): ReactElement {
  return <Image source={source} contentFit={fit} style={style} onLoad={onLoad} onError={onError} />;
}
