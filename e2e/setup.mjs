// Global setup of the browser tests: builds the web app, and fills a bucket of signs, so that no test waits for drawn
// signs.
import { mkdirSync, readdirSync, readFileSync, symlinkSync } from 'node:fs';
import { join } from 'node:path';
import buildWeb from '../tools/buildWeb.mjs';
import { root } from '../tools/runProgram.mjs';

const content = join(root, 'client/app/content');

/** Puts one clip, still and illustration into the bucket, each under every name that the course uses. */
function fillBucket(bucket) {
  const course = ['first.json', 'rest.course']
    .map((name) => readFileSync(join(content, '.cache', name), 'utf8'))
    .join();
  const clips = course.match(/ASL_\d+\[\w+\]/g);
  const concepts = [...course.matchAll(/"conceptId":"(.+?)"/g)].map(([, id]) => id);
  const fill = (folder, ids, ending, source) => {
    const [file] = readdirSync(join(content, 'videoAssets/US', source));
    mkdirSync(join(bucket, folder), { recursive: true });
    const names = new Set(ids.map((id) => id + ending));
    for (const name of readdirSync(join(bucket, folder))) names.delete(name);
    for (const name of names) {
      symlinkSync(join(content, 'videoAssets/US', source, file), join(bucket, folder, name));
    }
  };
  fill('signs/medium-size/mp4-videos', clips, '.mp4', 'MP4s');
  fill('signs/medium-size/jpg-images', clips, '.jpg', 'stills');
  fill('full-conversations', clips, '.mp4', 'MP4s');
  fill('lu-illustrations/png-images', concepts, '.png', 'pngIllustrations');
}

export default async function setup() {
  await buildWeb();
  process.env.SIGN_BUCKET = join(root, 'node_modules/.cache/sign-bucket');
  fillBucket(process.env.SIGN_BUCKET);
}
