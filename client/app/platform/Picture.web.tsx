import type { CSSProperties, ReactElement } from 'react';
import type { PictureProps } from './Picture';

/** In the browser `require` gives a record that knows the image's address. */
function getAddress(source: PictureProps['source']): string {
  return typeof source === 'string' ? source : String((source as { uri: string }).uri);
}

export function Picture({ source, style, fit = 'contain', onError }: PictureProps): ReactElement {
  return (
    <img
      src={getAddress(source)}
      alt=""
      draggable={false}
      onError={onError}
      style={{ display: 'block', objectFit: fit, ...(style as CSSProperties) }}
    />
  );
}
