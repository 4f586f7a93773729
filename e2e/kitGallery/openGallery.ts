import { existsSync } from 'node:fs';
import { join, resolve } from 'node:path';
import type { Page } from 'playwright-core';
import { openApp } from '../app';

const folder = resolve('dist/kitGallery');

interface GalleryOptions {
  fontScale?: number;
  size?: { width: number; height: number };
  /** What the family is to show, as further parts of the address. */
  query?: string;
  reducedMotion?: 'reduce';
  onError?: (message: string) => void;
  onRequest?: (address: URL) => void;
}

/** Opens a family of components in place of the app. The gallery has to be built. */
export async function openGallery(family: string, options: GalleryOptions = {}): Promise<Page> {
  const { fontScale = '', size, query = '', reducedMotion, onError, onRequest } = options;
  const page = await openApp({
    path: `/?family=${family}&fontScale=${fontScale}&${query}`,
    size,
    beforeLoad: async (context) => {
      await context.route('**/*', (route) => {
        const address = new URL(route.request().url());
        onRequest?.(address);
        if (address.pathname.startsWith('/bucket/')) return route.continue();
        const file = join(folder, decodeURIComponent(address.pathname));
        return route.fulfill({
          path: existsSync(file) && !file.endsWith('/') ? file : join(folder, 'index.html'),
        });
      });
      context.on('weberror', (error) => onError?.(error.error().message));
    },
  });
  if (reducedMotion) await page.emulateMedia({ reducedMotion });
  return page;
}
