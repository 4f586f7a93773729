// Builds the page that shows every component into dist/kitGallery, unless nothing changed since the last time.
import { join } from 'node:path';
import { buildWeb } from '../../tools/buildWeb.mjs';
import { root } from '../../tools/runProgram.mjs';

await buildWeb({ folder: join(root, 'dist/kitGallery'), env: { EXPO_PUBLIC_KIT_GALLERY: '1' } });
