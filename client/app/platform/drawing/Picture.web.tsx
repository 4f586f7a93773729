import type { CSSProperties, ReactElement, SyntheticEvent } from 'react';
import type { PictureProps } from './Picture';

/** In the browser `require` gives a record that knows the image's address. */
export function getAddress(source: PictureProps['source']): string {
  return typeof source === 'string' ? source : String((source as { uri: string }).uri);
}

/** Nothing is better than the browser's sign for a broken picture. */
export function hideBrokenPicture({ currentTarget }: SyntheticEvent<HTMLImageElement>): void {
  currentTarget.style.visibility = 'hidden';
}

export function Picture({ source, style, fit = 'contain', onLoad, onError }: PictureProps): ReactElement {
  const address = getAddress(source);
  return (
    <img
      // Another picture gets another chance.
      key={address}
      src={address}
      alt=""
      draggable={false}
      onLoad={onLoad}
      onError={(event) => {
        hideBrokenPicture(event);
        // Like on phones. The event would lead reports to the whole page.
        onError?.({ error: `Could not load ${address}` });
      }}
      style={{ display: 'block', objectFit: fit, ...(style as CSSProperties) }}
    />
  );
}
