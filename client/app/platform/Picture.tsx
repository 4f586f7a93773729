import { Image } from 'expo-image';
import type { ReactElement } from 'react';
import type { ImageSourcePropType, ImageStyle } from 'react-native';

export interface PictureProps {
  /** An address, or what `require` gives for an image file. */
  source: string | ImageSourcePropType;
  style: ImageStyle;
}

/** An image file, also an animated one, fitted whole into its box. */
export function Picture({ source, style }: PictureProps): ReactElement {
  return <Image source={source as never} contentFit="contain" style={style} />;
}
