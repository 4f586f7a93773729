import type { LottieDocument } from '@/platform/drawing/AnimationPlayer';

/** Reference to a bundled picture file, as the platform's image view expects it. */
export type ImageHandle = number;
export type VideoHandle = number;

/** An SVG document, or a function that returns one in a given colour. */
export type SvgSource = string | ((color: string) => string);

/** An animation that is loaded when it is shown. */
export type LateAnimation = Promise<{ default: LottieDocument }>;

export type AssetSource = SvgSource | ImageHandle | LottieDocument | LateAnimation;

/** `w` and `h` are the picture's proportions. `s` loads the source; `xml` is an SVG document that needs no loading. */
export type AssetEntry = { w?: number; h?: number; s?: () => AssetSource; xml?: string };
