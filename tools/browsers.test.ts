import { readdirSync, readFileSync } from 'node:fs';

test("no regular expression has a lookbehind, which Safari before 16.4 can't parse", () => {
  const files = readdirSync('client/app', { recursive: true, encoding: 'utf8' }).filter((file) =>
    /^(?!.*\.(test|node)\.).*\.tsx?$/.test(file),
  );
  const looksBehind = (file: string) => /\(\?<[=!]/.test(readFileSync(`client/app/${file}`, 'utf8'));
  expect(files.filter(looksBehind)).toEqual([]);
});
