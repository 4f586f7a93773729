import type { ReactElement } from 'react';
import { getUrl } from './Picture.web';
import type { PictureStackProps } from './PictureStack';

/** Renders one element with several background images, because the course map has hundreds of stacks. */
export function PictureStack({ sources, width, height, top = 0 }: PictureStackProps): ReactElement {
  const backgroundImage = sources
    .map((source) => `url("${getUrl(source)}")`)
    .reverse()
    .join();
  return (
    <div
      style={{
        position: 'absolute',
        top,
        left: 0,
        width,
        height,
        backgroundImage,
        backgroundSize: '100% 100%',
      }}
    />
  );
}
