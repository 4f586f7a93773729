import { showAlert } from '@/platform/touch/alert';
import { twoDigits } from '@/state/basics/strings';
import type { LuId, VideoId } from '@/state/content/data/contentRecords';
import type { LanguageUnit } from '@/state/content/LanguageUnit';
import { getLU } from '@/state/content/languageUnits';
import { getRandomPickFromArr } from '@/state/learnFlow/random/getRandomPickFromArr';
import { getVideoIdsSet } from '@/state/learnFlow/taskGeneration/pools/luPools';
import { trans } from '@/texts/trans';
import {
  type CollectionCopy,
  getTimeAfter,
  getTimesOfChanges,
  mergeCollections,
  type SignTimes,
} from './mergeCollections';

const colorsByType = {
  orange: '#FFE2BC',
  'dark-orange': '#FFD3B3',
  green: '#D4F2BD',
  blue: '#BDF2F6',
  pink: '#FFD0DB',
  purple: '#E5D0FF',
  beige: '#FFF1DD',
};

export type ColorType = keyof typeof colorsByType;

const colorTypesToPickFrom: ColorType[] = ['blue', 'green', 'orange', 'dark-orange', 'pink', 'purple'];

/** What a collection is made of: a record of the course, of the device or of the server, or another collection. */
export interface CollectionFields {
  id?: string;
  slug?: string;
  title?: string;
  icon?: string;
  /** What the server calls the icon. */
  iconId?: string;
  selfMade?: boolean;
  idArr?: string[];
  related?: string[];
  isPublic?: boolean;
  lastUpdateMs?: number;
  dateFeatured?: { from: string; to: string };
  signTimes?: SignTimes;
}

/** In this order they are stored and sent. */
const jsonFields = [
  'idArr',
  'title',
  'lastUpdateMs',
  'icon',
  'selfMade',
  'related',
  'isPublic',
  'id',
  'slug',
  'dateFeatured',
  'objectType',
  'color',
  'signTimes',
] as const;

/** A titled list of signs: one that comes with the course, the learner's own, or another learner's. */
export class Collection {
  readonly objectType = 'Collection';
  /** An entry is the id of a sign, or of one of its videos where that is not the main one. */
  idArr: (LuId | VideoId)[] = [];
  /** Entries that today's content lacks. They are stored and sent with the others: tomorrow's may have them again. */
  private idArrWithoutContent: string[] = [];
  videoIdSet = new Set<VideoId>();
  luIdSet = new Set<LuId>();
  title?: string;
  lastUpdateMs: number;
  icon?: string;
  /** Only the learner's own have it. */
  selfMade?: true;
  related?: string[];
  isPublic: boolean;
  id: string;
  /** Under this name others find it. */
  slug: string;
  dateFeatured?: { from: string; to: string };
  /** In place of the colour that follows from the id. */
  color?: string;
  signTimes?: SignTimes;

  constructor(fields: CollectionFields) {
    this.takeEntries(fields.idArr ?? [], fields.selfMade ? fields.signTimes : undefined);
    this.title = fields.title;
    this.lastUpdateMs = fields.lastUpdateMs ?? 0;
    this.icon = fields.icon || fields.iconId || undefined;
    this.selfMade = fields.selfMade === true ? true : undefined;
    this.related = fields.related;
    this.isPublic = fields.isPublic ?? !this.selfMade;
    this.id = (fields.id ?? fields.slug)!;
    this.slug = (fields.slug ?? fields.id)!;
    this.dateFeatured = fields.dateFeatured;
    this.signTimes = fields.signTimes;
  }

  private takeEntries(entries: string[], times?: SignTimes): void {
    this.idArrWithoutContent = entries.filter((entry) => entry && !getLU(entry));
    const known = entries.filter((entry) => entry && getLU(entry));
    this.setEntries(times ? withoutEarlierVariants(known, times) : known);
  }

  private setEntries(entries: string[]): void {
    const signs = entries.flatMap((entry) => findSign(entry) ?? []);
    this.idArr = entries;
    this.luIdSet = new Set(signs.map(({ lu }) => lu.getId()));
    this.videoIdSet = new Set(signs.flatMap(({ videoId }) => videoId ?? []));
  }

  private changeEntries(entries: string[]): void {
    this.signTimes = { ...this.signTimes, ...getTimesOfChanges(this.idArr, entries, this.signTimes) };
    this.setEntries(entries);
  }

  getId(): string {
    return this.id ?? this.slug;
  }

  getTitle(): string {
    return this.title || this.id.replaceAll('_', ' ');
  }

  setTitle(title: string): void {
    if (!title) return;
    this.title = title;
    this.lastUpdateMs = getTimeAfter(this.lastUpdateMs);
  }

  /** For reading only. */
  getIdArr(): (LuId | VideoId)[] {
    return this.idArr;
  }

  getLuArr(): LanguageUnit[] {
    return this.idArr.flatMap((entry) => getLU(entry) ?? []);
  }

  getLuIdSet(): Set<LuId> {
    return this.luIdSet;
  }

  getIdsRelated(): string[] | undefined {
    return this.related;
  }

  getIfInCollection(luId: LuId): boolean {
    return this.luIdSet.has(luId);
  }

  getIfLuIdIsAdded(lu: LanguageUnit): boolean {
    return this.luIdSet.has(lu.getId());
  }

  getIfVideoIdIsAdded(videoId: VideoId): boolean {
    return this.videoIdSet.has(videoId);
  }

  getIfSelfMade(): true | undefined {
    return this.selfMade;
  }

  getIfPublic(): boolean {
    return this.isPublic;
  }

  setIfPublic(isPublic: boolean): void {
    this.isPublic = isPublic;
    this.lastUpdateMs = getTimeAfter(this.lastUpdateMs);
  }

  /** On both of its dates too. */
  getIfFeaturedNow(): boolean {
    const { from, to } = this.dateFeatured ?? {};
    if (this.selfMade || !from || !to) return false;
    const today = getToday();
    return from <= today && today <= to;
  }

  getColorType(): string {
    if (this.color) return this.color;
    return this.selfMade ? 'beige' : getRandomPickFromArr(colorTypesToPickFrom, this.id || this.title);
  }

  getColor(): string | undefined {
    const type = this.getColorType();
    return Object.hasOwn(colorsByType, type) ? colorsByType[type as ColorType] : undefined;
  }

  getIconSource() {
    return getCollectionIcon(this.id, this.icon);
  }

  getObjForJSON(): Record<string, unknown> & CollectionCopy {
    const fields = jsonFields.filter((field) => this[field] !== undefined);
    return {
      ...Object.fromEntries(fields.map((field) => [field, this[field]])),
      idArr: [...this.idArr, ...this.idArrWithoutContent],
      lastUpdateMs: this.lastUpdateMs,
    };
  }

  /** Adds a sign, or changes which of its videos is meant. Whoever calls this saves and announces it. */
  addThing(id: LuId | VideoId): void {
    const sign = findSign(id);
    if (!sign) return;
    const { lu, videoId } = sign;
    if (!this.getIfLuIdIsAdded(lu)) {
      this.changeEntries([...this.idArr, videoId && videoId !== lu.getVideoId() ? videoId : lu.getId()]);
    } else if (!videoId || this.getIfVideoIdIsAdded(videoId)) {
      showAlert(trans('This sign has already been added'));
    } else {
      const index = this.idArr.findIndex((entry) => getLU(entry) === lu);
      this.changeEntries(this.idArr.map((entry, position) => (position === index ? videoId : entry)));
    }
  }

  /** Takes over what was changed elsewhere. Where no time tells what is newer, `copyCounts` does. */
  takeChangesOf(copy: Collection, copyCounts: boolean): void {
    const [older, newer] = copyCounts ? [this, copy] : [copy, this];
    Object.assign(this, new Collection(mergeCollections(older.getObjForJSON(), newer.getObjForJSON())));
  }

  /** Takes an entry out of the list. */
  removeThing(entry: LuId | VideoId): void {
    this.changeEntries(this.idArr.filter((other) => other !== entry));
  }
}

/** On two devices, different videos of a sign may have been chosen. Then the later choice counts. */
function withoutEarlierVariants(entries: string[], times: SignTimes): string[] {
  const byTime = [...entries].sort((a, b) => (times[a] ?? 0) - (times[b] ?? 0));
  const latest = new Map(byTime.map((entry) => [getLU(entry), entry]));
  return entries.filter((entry) => latest.get(getLU(entry)) === entry);
}

/** The sign and the video that an id means: for the id of a sign, its main video. */
function findSign(id: LuId | VideoId): { lu: LanguageUnit; videoId?: VideoId } | undefined {
  const lu = id ? getLU(id) : undefined;
  return lu && { lu, videoId: getVideoIdsSet().has(id) ? id : lu.getVideoId() };
}

/** Where the device is, as "2026-07-10". Such texts are in the order of their days. */
function getToday(): string {
  const now = new Date();
  return [now.getFullYear(), twoDigits(now.getMonth() + 1), twoDigits(now.getDate())].join('-');
}
