import { existsSync, mkdirSync, mkdtempSync, rmSync, utimesSync, writeFileSync } from 'node:fs';
import { tmpdir } from 'node:os';
import { join } from 'node:path';
import { keepEarlierFiles } from './keepEarlierFiles';

const folder = mkdtempSync(join(tmpdir(), 'builds-'));
afterAll(() => rmSync(folder, { recursive: true }));

const getPart = (build: number) => `scripts/map-${String(build).repeat(32)}.js`;

function writeBuild(build: number): string {
  const path = join(folder, String(build));
  mkdirSync(join(path, 'scripts'), { recursive: true });
  for (const name of ['index.html', getPart(build)]) {
    writeFileSync(join(path, name), `Build ${build}`);
    utimesSync(join(path, name), build, build);
  }
  return path;
}

test('browsers with an earlier build still get its files, up to a size limit', () => {
  const builds = [1, 2, 3, 4].map(writeBuild);
  const roomForTwo = 2 * 'Build 1'.length;
  for (const [index, earlier] of builds.slice(0, -1).entries()) {
    keepEarlierFiles(earlier, builds[index + 1]!, roomForTwo);
  }
  const isThere = [1, 2, 3, 4].map((build) => existsSync(join(builds[3]!, getPart(build))));
  expect(isThere).toEqual([false, true, true, true]);
});
