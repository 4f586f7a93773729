import { getContentData } from '@/state/content/data/getContentData';
import { doEval } from '@/state/core/evalsObj';
import { Collection } from './Collection';

let preMade: Map<string, Collection> | undefined;

/** The collections of the course by id, in the order of its table. Built once in a run, when the course has them. */
export function getPreMadeCollections(): Map<string, Collection> {
  // A new learner's first questions are made before the whole course is there
  if (!preMade?.size) {
    const records = Object.entries(getContentData().collections ?? {});
    preMade = new Map(
      records.map(([id, { lus, luIdArr, ...record }]) => [
        id,
        new Collection({ ...record, id, idArr: luIdArr ?? lus }),
      ]),
    );
    doEval('pre-made collections', preMade);
  }
  return preMade;
}

/** The one that is featured today comes first. */
export function getPreMadeCollectionsArr(): Collection[] {
  const collections = [...getPreMadeCollections().values()];
  const featured = collections.find((collection) => collection.getIfFeaturedNow());
  if (!featured) return collections;
  return [featured, ...collections.filter((collection) => collection !== featured)];
}
