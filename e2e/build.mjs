// Builds what the browser tests open, once for all of them.
import { buildWeb } from '../tools/buildWeb.mjs';

export default async function build() {
  await buildWeb();
  await import('./kitGallery/build.mjs');
}
