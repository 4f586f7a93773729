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
        // Passes a plain error, as phones do. The browser's event refers to the whole page, which reports would include
        onError?.({ error: `Could not load ${url}` });
      }}
      style={{ display: 'block', objectFit: fit, ...(style as CSSProperties) }}
    />
  );
}
