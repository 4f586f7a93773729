import { build } from '@/platform/device/build';
import { settings } from '@/state/core/settings';
import {
  type Experiment,
  experimentObjectArr,
  type SignLanguages,
  type Variation,
} from './experimentObjectArr';

/** The A/B tests of this edition, with weights. */
export interface ExperimentMaps {
  experiments: Record<string, Variation[]>;
  devVarsByExperiment: Record<string, string>;
  excludeFunsByExperiment: Record<string, () => boolean>;
}

function holds(languages: SignLanguages, signLanguage: string): boolean {
  return Array.isArray(languages) ? languages.includes(signLanguage) : languages === signLanguage;
}

function appliesTo(
  signLanguage: string,
  { include, exclude }: Pick<Experiment, 'include' | 'exclude'>,
): boolean {
  if (include === false || exclude === true) return false;
  if (include && !holds(include, signLanguage)) return false;
  return !(exclude && holds(exclude, signLanguage));
}

function getName({ name, nameNonUS }: Experiment, isUS: boolean): string {
  const used = isUS ? name : nameNonUS || name;
  if (!used) throw new Error('9a2f93dd48');
  return used;
}

/** Gives all other variations the weight 0, so that developers always get the wanted one. */
function preferDevVariation(variations: Variation[], devVar: string): void {
  for (const variation of variations) variation.prob = variation.varId === devVar ? variation.prob || 1 : 0;
}

export function prepareExperiments(
  definitions: Experiment[],
  signLanguage: string,
  isUS: boolean,
): ExperimentMaps {
  if (!signLanguage) throw new Error('5aa57dcdea');
  const maps: ExperimentMaps = { experiments: {}, devVarsByExperiment: {}, excludeFunsByExperiment: {} };
  for (const definition of definitions.filter(({ turnedOff }) => !turnedOff)) {
    const name = getName(definition, isUS);
    const { variations, devVar, excludeFun } = definition;
    if (!variations) throw new Error('688d91612d');
    if (build.isDev && devVar) preferDevVariation(variations, devVar);
    if (!appliesTo(signLanguage, definition)) continue;
    maps.experiments[name] = variations.filter((variation) => appliesTo(signLanguage, variation));
    if (!isUS) for (const variation of variations) variation.varId = variation.varIdNonUS ?? variation.varId;
    if (devVar) maps.devVarsByExperiment[name] = devVar;
    if (excludeFun) maps.excludeFunsByExperiment[name] = excludeFun;
  }
  return maps;
}

let maps: ExperimentMaps | null = null;

/** Built once, when first needed. */
export function getExperimentMaps(): ExperimentMaps {
  maps ??= prepareExperiments(experimentObjectArr, settings.signLanguage, settings.isUS);
  return maps;
}
