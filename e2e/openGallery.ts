import type { Page } from 'playwright-core';
import { type AppOptions, beDeveloper, openApp } from './app';

interface GalleryOptions extends Pick<AppOptions, 'beforeLoad'> {
  fontScale?: number;
  size?: { width: number; height: number };
  /** Query of the URL: what the gallery shows. */
  query?: string;
  reducedMotion?: 'reduce';
  onError?: (message: string) => void;
}

/** Opens a gallery of components in place of the app. */
export async function openGallery(family: string, options: GalleryOptions = {}): Promise<Page> {
  const { fontScale = '', size, query = '', reducedMotion, onError, beforeLoad } = options;
  const page = await openApp({
    path: `/gallery?family=${family}&fontScale=${fontScale}&${query}`,
    size,
    beforeLoad: async (context) => {
      await beDeveloper(context);
      context.on('weberror', (error) => onError?.(error.error().message));
      await beforeLoad?.(context);
    },
  });
  if (reducedMotion) await page.emulateMedia({ reducedMotion });
  return page;
}
