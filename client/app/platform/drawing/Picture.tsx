import { Image } from 'expo-image';
import type { ReactElement } from 'react';
import type { ImageSourcePropType, ImageStyle } from 'react-native';

export interface PictureProps {
  /** An address, or what `require` gives for an image file. */
  source: string | ImageSourcePropType;
  style: ImageStyle;
  /** Whole in its box, unless it shall fill it. */
  fit?: 'contain' | 'cover';
  onLoad?: () => unknown;
  onError?: (error: unknown) => void;
}

/** An image file, also an animated one. */
export function Picture({ source, style, fit = 'contain', onLoad, onError }: PictureProps): ReactElement {
  return <Image source={source} contentFit={fit} style={style} onLoad={onLoad} onError={onError} />;
}
