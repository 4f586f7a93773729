import type { CSSProperties, ReactElement, SyntheticEvent } from 'react';
import type { PictureProps } from './Picture';

/** Returns the URL of an image. In browsers, `require` returns an object with its `uri`. */
export function getUrl(source: PictureProps['source']): string {
  return typeof source === 'string' ? source : String((source as { uri: string }).uri);
}

/** Hides the browser's icon for a broken image. */
export function hideBrokenPicture({ currentTarget }: SyntheticEvent<HTMLImageElement>): void {
  currentTarget.style.visibility = 'hidden';
}

export function Picture({ source, style, fit = 'contain', onLoad, onError }: PictureProps): ReactElement {
  const url = getUrl(source);
  return (
    <img
      // A new element, because a failed one stays hidden
      key={url}
      src={url}
      alt=""
      draggable={false}
      onLoad={onLoad}
      onError={(event) => {
        hideBrokenPicture(event);
        // Like on phones. The event would lead reports to the whole page.
        onError?.({ error: `Could not load ${url}` });
      }}
      style={{ display: 'block', objectFit: fit, ...(style as CSSProperties) }}
    />
  );
}
