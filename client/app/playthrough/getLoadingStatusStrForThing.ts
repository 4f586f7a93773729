import { getVideoIdsOfStep } from '@/state/content/getVideoIdsOfStep';
import type { LanguageUnit } from '@/state/content/LanguageUnit';
import { getIfLoaded } from '@/state/signs/files/getIfLoaded';
import { getPreloadedAssetFun } from '@/state/signs/files/getPreloadedAssetFun';
import type { ThingMet } from './lessonSteps';

interface AssetsOfThing {
  videoIdsForSigns: Set<string>;
  lusForIllustrations: Set<LanguageUnit>;
}

const kinds = {
  JPG: 'SIGN-JPG-IMAGE',
  MP4: 'SIGN-MP4-VIDEO',
  illustration: 'LU-ILLUSTRATION-PNG-IMAGE',
} as const;
const states = ['pre-loaded', 'loaded', 'non-loaded'] as const;

/** Tells makers which pictures and videos of a step came with the app, were loaded, or are still missing. */
export function getLoadingStatusStrForThing(thing: ThingMet): string {
  if (!thing) throw new Error('859e1a01a3c');
  const assets = getSignsAndIllustrationsForThing(thing);
  if (!assets) return 'function failed';
  const idsByKind = {
    JPG: [...assets.videoIdsForSigns],
    MP4: [...assets.videoIdsForSigns],
    illustration: [...assets.lusForIllustrations],
  };
  const counts = (Object.keys(kinds) as (keyof typeof kinds)[]).flatMap((kind) =>
    states.map((state) => {
      const ids = idsByKind[kind].filter((id) => getState(kind, id) === state);
      return { kind, state, count: ids.length };
    }),
  );
  const found = counts.filter(({ count }) => count > 0);
  const [state, ...otherStates] = new Set(found.map((entry) => entry.state));
  if (state && otherStates.length === 0) return textsForAll[state];
  return found
    .map((entry) => `${entry.state === 'non-loaded' ? '⚠️ ' : ''}${entry.count} ${entry.state} ${entry.kind} `)
    .join('');
}

const textsForAll = {
  'pre-loaded': '✅ All pre-loaded',
  loaded: 'All loaded',
  'non-loaded': '⚠️ None loaded',
};

function getState(kind: keyof typeof kinds, id: string | LanguageUnit): (typeof states)[number] {
  if (getPreloadedAssetFun(kinds[kind], id)) return 'pre-loaded';
  return getIfLoaded(kinds[kind], id) ? 'loaded' : 'non-loaded';
}

export function getSignsAndIllustrationsForThing(thing: ThingMet): AssetsOfThing | undefined {
  try {
    const isTask = thing.objectType === 'Task';
    return {
      videoIdsForSigns: new Set(getVideoIdsOfStep(thing)),
      lusForIllustrations: new Set(isTask ? thing.getLusOfLuIllustrationsToPreload() : []),
    };
  } catch (error) {
    report('getSignsAndIllustrationsForThing', error);
    return undefined;
  }
}
