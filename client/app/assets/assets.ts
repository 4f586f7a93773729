import type { AssetEntry, AssetSource } from './assetEntry';
import { moduleIcons } from './moduleIcons';
import { screenAssets } from './screenAssets.generated';

const table = { ...moduleIcons, ...screenAssets };

/** The name of a bundled picture, animation or video. */
export type AssetId = keyof typeof table;

/** What `get` returns for an id: an SVG document, a reference to a file, or an animation. */
type Drawable<Id extends AssetId> = Exclude<ReturnType<(typeof table)[Id]['s']>, (color: string) => string>;

type Sides = { width?: number; height?: number; maxWidth?: number; maxHeight?: number };

/** Animations whose ids lack the prefix "Lottie_". */
const shapeIds = new Set(
  [
    'Warmth',
    'Visual',
    'Vibrant',
    'Progress',
    'Positivity',
    'Learning',
    'Growth',
    'Global',
    'Future',
    'Friendly',
    'Embrace',
    'Consistency',
    'Community',
  ].map((name) => `Shape_${name}`),
);
const lottieIdChecks: ((id: unknown) => unknown)[] = [];

/** Returns pictures and their sizes by asset id. A picture is loaded when it is first used. */
export const assets = {
  // Without a prototype, so that an id from outside never finds "constructor".
  assets: Object.assign(Object.create(null), table) as Record<string, AssetEntry>,

  get<Id extends AssetId>(id: Id): Drawable<Id> {
    return assets.getColored(id, '#000000');
  },

  /** Returns an icon in the given colour. Few icons support that. */
  getColored<Id extends AssetId>(id: Id, color: string): Drawable<Id> {
    const entry = assets.assets[id];
    const source: AssetSource | undefined = entry?.s ? entry.s() : entry?.xml;
    if (source === undefined) throw new Error(`Didn't find asset ${id}`);
    return (typeof source === 'function' ? source(color) : source) as Drawable<Id>;
  },

  getIfCanGet(id: string): id is AssetId {
    const entry = assets.assets[id];
    return Boolean(entry?.s || entry?.xml);
  },

  getIfLottieId(id: unknown): boolean {
    const text = String(id || '');
    return (
      text.startsWith('Lottie_') || shapeIds.has(text) || lottieIdChecks.some((check) => saysYes(check, id))
    );
  },

  getIfVideoId(id: unknown): boolean {
    return String(id ?? '').startsWith('Video_');
  },

  getWidthToHeightRatio(id: AssetId): number {
    const entry = assets.assets[id];
    if (!entry) throw new Error(`!assetObj ${id}`);
    return (entry.w ?? Number.NaN) / (entry.h ?? Number.NaN);
  },

  /**
   * Returns the size of a picture in the caller's unit. Given sides stay, and a missing one follows from the picture's
   * proportions. Then both shrink together to fit the limits. Zero counts as missing.
   */
  getHeightAndWidth({ type, ...sides }: Sides & { type: AssetId }): { height: number; width: number } {
    const ratio = assets.getWidthToHeightRatio(type);
    const { maxWidth, maxHeight } = sides;
    const onlyLimits = !sides.width && !sides.height;
    const givenWidth = (onlyLimits ? maxWidth : sides.width) || Number.NaN;
    const givenHeight = (onlyLimits && !maxWidth ? maxHeight : sides.height) || Number.NaN;

    let width = givenWidth || givenHeight * ratio;
    let height = givenHeight || givenWidth / ratio;
    if (maxWidth && width > maxWidth) {
      height *= maxWidth / width;
      width = maxWidth;
    }
    if (maxHeight && height > maxHeight) {
      width *= maxHeight / height;
      height = maxHeight;
    }
    return { height, width };
  },

  getHeight(params: Sides & { type: AssetId }): number {
    return assets.getHeightAndWidth(params).height;
  },

  getWidth(params: Sides & { type: AssetId }): number {
    return assets.getHeightAndWidth(params).width;
  },
};

function saysYes(check: (id: unknown) => unknown, id: unknown): boolean {
  try {
    return Boolean(check(id));
  } catch {
    return false;
  }
}

/** Adds pictures at runtime, or replaces them. */
export function registerAssetSources(entries?: Record<string, AssetEntry>): void {
  Object.assign(assets.assets, entries);
}

/** Adds a test for ids of further animations. */
export function registerLottieIdCheck(check: unknown): void {
  if (typeof check === 'function') lottieIdChecks.push(check as (id: unknown) => unknown);
}

globalThis.assets = assets;
