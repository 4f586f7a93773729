import { memo } from 'react';
import { SvgXml } from 'react-native-svg';

export interface SvgPictureProps {
  /** A whole SVG document. */
  xml: string;
  width?: number;
  height?: number;
}

/** Memoized, because the SVG text can be long. */
export const SvgPicture = memo(function SvgPicture({ xml, width, height }: SvgPictureProps) {
  return <SvgXml xml={xml} width={width} height={height} />;
});
