import { isRecord } from '@/state/basics/isRecord';

/** When each sign was put in or taken out last. */
export type SignTimes = Record<string, number>;

export interface CollectionCopy {
  idArr: string[];
  /** When anything else than the signs changed. */
  lastUpdateMs: number;
  signTimes?: SignTimes;
}

/**
 * Joins two copies of a collection: whatever changed last counts, of each sign and of the rest. So copies may meet in any
 * order, late or again, and nobody has to know what the other one had before. At equal times the second copy counts, but a
 * sign that either has stays.
 */
export function mergeCollections<Copy extends CollectionCopy>(first: Copy, second: Copy): Copy {
  const [one, other] = [readSigns(first), readSigns(second)];
  const getTime = (times: Map<string, number>, sign: string) => times.get(sign) ?? 0;
  const isIn = (sign: string) => {
    const difference = getTime(one.times, sign) - getTime(other.times, sign);
    return (difference >= 0 && one.signs.has(sign)) || (difference <= 0 && other.signs.has(sign));
  };
  const times = [...other.times, ...one.times].map(([sign]) => [
    sign,
    Math.max(getTime(one.times, sign), getTime(other.times, sign)),
  ]);
  return {
    ...(first.lastUpdateMs > second.lastUpdateMs ? first : second),
    idArr: [...new Set([...other.signs, ...one.signs])].filter(isIn),
    signTimes: Object.fromEntries(times),
  };
}

const readSigns = ({ idArr, signTimes = {} }: CollectionCopy) => ({
  signs: new Set(idArr),
  times: new Map(Object.entries(signTimes)),
});

/** Leaves out what is no time. */
export function readSignTimes(value: unknown): SignTimes | undefined {
  if (!isRecord(value)) return undefined;
  return Object.fromEntries(
    Object.entries(value).filter((entry): entry is [string, number] => Number.isSafeInteger(entry[1])),
  );
}

/** The times of those signs that only one of the lists has. */
export function getTimesOfChanges(before: string[], after: string[], known: SignTimes = {}): SignTimes {
  const changed = [
    ...before.filter((sign) => !after.includes(sign)),
    ...after.filter((sign) => !before.includes(sign)),
  ];
  const times = new Map(Object.entries(known));
  return Object.fromEntries(changed.map((sign) => [sign, getTimeAfter(times.get(sign))]));
}

/** Now, or later where another device with a wrong clock was there before. */
export const getTimeAfter = (latest = 0): number => Math.max(Date.now(), latest + 1);
