import type { LottieDocument } from '@/platform/drawing/AnimationPlayer';

/** What the platform's image view takes for a picture file that ships with the app. */
export type ImageHandle = number;
export type VideoHandle = number;

/** A whole SVG document, or a function that gives one in the colour asked for. */
export type SvgSource = string | ((color: string) => string);

/** An animation that is fetched when it shows. */
export type LateAnimation = Promise<{ default: LottieDocument }>;

export type AssetSource = SvgSource | ImageHandle | LottieDocument | LateAnimation;

/** `w` and `h` are the picture's proportions. `s` loads the source; `xml` is an SVG document given at once. */
export type AssetEntry = { w?: number; h?: number; s?: () => AssetSource; xml?: string };
