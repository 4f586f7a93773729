import { mkdtempSync, readdirSync, readFileSync } from 'node:fs';
import { tmpdir } from 'node:os';
import { join } from 'node:path';
import { readTables } from '@/state/content/data/builtInContent';
import { keepDrawing } from './keepDrawing';
import { findIllustration } from './pictures/drawIllustration';

test('a drawing that fails leaves nothing behind, and the next request tries again', async () => {
  const kept = mkdtempSync(join(tmpdir(), 'kept-'));
  const make = jest.fn(async () => Buffer.from('whole')).mockRejectedValueOnce(new Error('broken'));
  const drawing = { file: 'sign.mp4', isLong: false, make };
  await expect(keepDrawing(kept, drawing)).rejects.toThrow('broken');
  for (let request = 0; request < 2; request++)
    expect(readFileSync(await keepDrawing(kept, drawing), 'utf8')).toBe('whole');
  expect(make).toHaveBeenCalledTimes(2);
  expect(readdirSync(kept)).toEqual(['sign.mp4']);
});

test('every picture that the course names can be drawn', () => {
  const conceptIds = Object.values(readTables().LUs).flatMap(({ conceptId }) => conceptId ?? []);
  expect(conceptIds.length).toBeGreaterThan(50);
  expect(conceptIds.filter((conceptId) => !findIllustration(conceptId))).toEqual([]);
});
