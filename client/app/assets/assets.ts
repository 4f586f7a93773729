import type { AssetEntry, AssetSource } from './assetEntry';
import { moduleIcons } from './moduleIcons';
import { screenAssets } from './screenAssets.generated';

const table = { ...moduleIcons, ...screenAssets };

/** The name of a picture, animation or video that ships with the app. */
export type AssetId = keyof typeof table;

/** What `get` gives for an id: the text of an SVG document, a file's handle, or an animation's document. */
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

/** Turns an asset id into something that can be drawn, and into its size. A picture is loaded when first asked for. */
export const assets = {
  // Without a prototype, so that an id from outside never finds "constructor".
  assets: Object.assign(Object.create(null), table) as Record<string, AssetEntry>,

  get<Id extends AssetId>(id: Id): Drawable<Id> {
    return assets.getColored(id, '#000000');
  },

  /** The source in the given colour, for those few icons that take one. */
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
   * The size of a picture in the caller's unit. Sides that are given stay; a missing one follows from the picture's
   * proportions; then both shrink together until they respect the limits. Zero counts as not given.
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

/** Adds pictures while the app runs; an id that is already there gets the new picture. */
export function registerAssetSources(entries?: Record<string, AssetEntry>): void {
  Object.assign(assets.assets, entries);
}

/** Adds a test for the ids of further animations. */
export function registerLottieIdCheck(check: unknown): void {
  if (typeof check === 'function') lottieIdChecks.push(check as (id: unknown) => unknown);
}

globalThis.assets = assets;
