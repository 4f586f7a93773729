import type { LuId } from '@/state/content/data/contentRecords';
import { readCourse } from '../makeCourse/source/readCourse';

/** Lists the signs that learners know when a module begins, the least recently seen first. */
export function listKnownSigns(moduleNumber: number): string {
  const { tables, book, uses } = readCourse();
  const modules = Object.values(tables.modules);
  const lastMet = new Map<LuId, number>();
  for (const { id, taught, used } of uses) {
    const number = 1 + modules.findIndex(({ lessons }) => lessons.includes(id));
    if (number >= moduleNumber) continue;
    for (const luId of [...taught, ...used]) {
      const sign = book.get(luId)!;
      const parts = sign.kind === 'sentence' ? [...book.getParts(sign).values()] : [sign];
      for (const part of parts) if (part.kind === 'word') lastMet.set(part.id, number);
    }
  }
  const rows = modules.flatMap(({ title }, index) => {
    const signs = [...lastMet]
      .filter(([, number]) => number === index + 1)
      .map(([luId]) => book.get(luId)!.gloss);
    return signs.length > 0 ? `Last met in ${index + 1} ${title}: ${signs.sort().join(', ')}` : [];
  });
  return rows.join('\n');
}
