import type { LuId } from '@/state/content/contentRecords';
import type { LanguageUnit } from '@/state/content/LanguageUnit';

/** A list of signs: built in, or made by a learner. */
export interface Collection {
  objectType: 'Collection';
  id: string;
  getId(): string;
  getLuArr(): LanguageUnit[];
  getLuIdSet(): Set<LuId>;
  getIfInCollection(luId: LuId): boolean;
}
