import { isRecord } from '@/state/basics/isRecord';

/** When each sign was last added or removed. */
export type SignTimes = Record<string, number>;

export interface CollectionVersion {
  idArr: string[];
  /** When anything but the signs last changed. */
  lastUpdateMs: number;
  signTimes?: SignTimes;
}

/**
 * Merges two versions of a collection. The latest change wins, for each sign and for the other fields. So versions
 * can arrive late, twice or in any order. At equal times the second version wins, except that a sign in either
 * version stays.
 */
export function mergeCollections<Copy extends CollectionVersion>(first: Copy, second: Copy): Copy {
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

const readSigns = ({ idArr, signTimes = {} }: CollectionVersion) => ({
  signs: new Set(idArr),
  times: new Map(Object.entries(signTimes)),
});

/** Returns the valid times of a stored or received record. */
export function readSignTimes(value: unknown): SignTimes | undefined {
  if (!isRecord(value)) return undefined;
  return Object.fromEntries(
    Object.entries(value).filter((entry): entry is [string, number] => Number.isSafeInteger(entry[1])),
  );
}

/** Returns new times for the signs that were added or removed. */
export function getTimesOfChanges(before: string[], after: string[], known: SignTimes = {}): SignTimes {
  const changed = [
    ...before.filter((sign) => !after.includes(sign)),
    ...after.filter((sign) => !before.includes(sign)),
  ];
  const times = new Map(Object.entries(known));
  return Object.fromEntries(changed.map((sign) => [sign, getTimeAfter(times.get(sign))]));
}

/** Returns the current time, or a later one if a device with a wrong clock has set `latest` in the future. */
export const getTimeAfter = (latest = 0): number => Math.max(Date.now(), latest + 1);
