import { readdirSync, readFileSync } from 'node:fs';

/** Rooms of the app, each with those that it may use, for types too. Exceptions stand in `globals.ts` and `appTypes.ts`. */
const below: Record<string, string[]> = {
  platform: [],
  content: [],
  state: ['platform', 'content'],
  assets: ['platform', 'state'],
  texts: ['platform', 'state', 'layout'],
  layout: ['platform', 'state', 'texts'],
  navFlow: ['platform', 'assets', 'state', 'texts', 'layout'],
  lessonActions: ['platform', 'state', 'texts', 'layout', 'navFlow'],
  components: ['platform', 'assets', 'state', 'texts', 'layout', 'navFlow', 'lessonActions'],
  playthrough: ['platform', 'assets', 'state', 'texts', 'layout', 'navFlow', 'lessonActions', 'components'],
  pages: [
    'platform',
    'assets',
    'content',
    'state',
    'texts',
    'layout',
    'navFlow',
    'lessonActions',
    'components',
    'playthrough',
  ],
};

function getUsedRooms(file: string): string[] {
  const source = readFileSync(file, 'utf8');
  const imports = source.matchAll(/^(?:import|export)\s[^;']*?'@\/(\w+)\/[^']*'/gm);
  return [...imports].map(([, room]) => room!);
}

test.each(Object.keys(below))('%s uses only what lies below it', (room) => {
  const folder = `client/app/${room}`;
  const files = readdirSync(folder, { recursive: true, encoding: 'utf8' })
    .filter((file) => /\.tsx?$/.test(file) && !/\.(test|generated)\./.test(file))
    .map((file) => `${folder}/${file}`);
  const wrong = files.flatMap((file) =>
    getUsedRooms(file)
      .filter((used) => used !== room && !below[room]!.includes(used))
      .map((used) => `${file} uses ${used}`),
  );
  expect(wrong).toEqual([]);
});
