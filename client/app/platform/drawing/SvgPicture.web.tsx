import { memo } from 'react';
import type { SvgPictureProps } from './SvgPicture';

const getUrl = (xml: string) => `data:image/svg+xml;utf8,${encodeURIComponent(xml)}`;

/** Renders the SVG as a data-URI image, because ids inside inline SVG are shared by the whole page. */
export const SvgPicture = memo(function SvgPicture({ xml, width, height }: SvgPictureProps) {
  return <img src={getUrl(xml)} alt="" draggable={false} style={{ display: 'block', width, height }} />;
});
