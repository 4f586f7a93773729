import type { ReactElement } from 'react';
import { SvgXml } from 'react-native-svg';

export interface SvgPictureProps {
  /** A whole SVG document. */
  xml: string;
  width?: number;
  height?: number;
}

export function SvgPicture({ xml, width, height }: SvgPictureProps): ReactElement {
  return <SvgXml xml={xml} width={width} height={height} />;
}
