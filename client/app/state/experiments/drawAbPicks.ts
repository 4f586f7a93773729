import { settings } from '@/state/core/settings';
import type { AbEntry } from '@/state/core/sharedSettingsDefaults';
import { getExperimentMaps } from './experiments';

/** Variations by macro id, for code that reads picks. */
export const varMacroIdByVarId: Record<string, string> = {};

/** Loads the variations of every A/B test into `settings.ab`. */
export function updateExperimentVars(): void {
  settings.oldUserDefaults = {};
  for (const [name, variations] of Object.entries(getExperimentMaps().experiments)) {
    if (!Array.isArray(variations)) throw new Error('c283134098');
    for (const { varId, prob, varMacroId, forAllOldUsers } of variations) {
      if (!varId || typeof prob !== 'number') {
        console.log(name, variations);
        throw new Error('3a1a41fd93');
      }
      if (varMacroId) varMacroIdByVarId[varId] = varMacroId;
      if (forAllOldUsers) settings.oldUserDefaults[name] = varId;
    }
    settings.ab[name] = [variations.map(({ varId }) => varId), variations.map(({ prob }) => prob)];
  }
}

/** Picks a random variation for every entry of `settings.ab` without one. */
export function makeSettingABsBools(): void {
  updateExperimentVars();
  for (const [name, entry] of Object.entries(settings.ab)) settings.ab[name] = draw(entry);
  settings.ab['Rnd-A'] = drawRandomNumber();
  settings.ab['Rnd-B'] = drawRandomNumber();
}

function drawRandomNumber(): number {
  return Math.ceil(100 * Math.random());
}

function draw(entry: AbEntry): AbEntry {
  if (typeof entry === 'number') return Math.random() < entry;
  return Array.isArray(entry) ? drawId(entry) : entry;
}

function drawId(entry: [ids: string[], weights: number[]]): string {
  const [ids, weights] = entry;
  try {
    if (entry.length !== 2) throw new Error('381ecba42c');
    if (ids.length !== weights.length) throw new Error('e0cce8d8a4');
    if (weights.some((weight) => typeof weight !== 'number')) throw new Error('99895dbd2e');
    const total = weights.reduce((sum, weight) => sum + weight, 0);
    const random = Math.random();
    let sum = 0;
    const picked = weights.findIndex((weight) => {
      sum += weight / total;
      return random <= sum;
    });
    return ids[picked] || ids[0]!;
  } catch (error) {
    reportLocal('ef16ec6223', error);
    return ids?.[0] ?? '';
  }
}
