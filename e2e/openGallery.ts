import type { Page } from 'playwright-core';
import { openApp } from './app';

interface GalleryOptions {
  fontScale?: number;
  size?: { width: number; height: number };
  /** What the family is to show, as further parts of the address. */
  query?: string;
  reducedMotion?: 'reduce';
  onError?: (message: string) => void;
}

/** Opens a family of components in place of the app. */
export async function openGallery(family: string, options: GalleryOptions = {}): Promise<Page> {
  const { fontScale = '', size, query = '', reducedMotion, onError } = options;
  const page = await openApp({
    path: `/gallery?family=${family}&fontScale=${fontScale}&${query}`,
    size,
    beforeLoad: async (context) => {
      context.on('weberror', (error) => onError?.(error.error().message));
    },
  });
  if (reducedMotion) await page.emulateMedia({ reducedMotion });
  return page;
}
