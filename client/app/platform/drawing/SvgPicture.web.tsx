import { memo } from 'react';
import type { SvgPictureProps } from './SvgPicture';

/** As an image of its own: the ids inside inline SVG are shared by the whole page. */
export const SvgPicture = memo(function SvgPicture({ xml, width, height }: SvgPictureProps) {
  return (
    <img
      src={`data:image/svg+xml;utf8,${encodeURIComponent(xml)}`}
      alt=""
      draggable={false}
      style={{ display: 'block', width, height }}
    />
  );
});
