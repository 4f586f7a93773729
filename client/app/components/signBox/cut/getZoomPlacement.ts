import { clamp } from '@/components/generic/clamp';
import type { SignLayerProps, Sizing } from '@/components/signBox/BoxProps';
import { settings } from '@/state/core/settings';
import { getSizingParam } from './getSizingParam';

export interface ZoomPlacement {
  top: number;
  left: number;
  width: number;
  height: number;
}

const uncut: Required<Sizing> = { offTop: 0, offBottom: 0, width: 100, leftSkew: 0 };

/**
 * Returns the position of the recording behind the box: centered on the signer, as large as the parts that must be
 * visible allow, and never lower than the box.
 */
export function getZoomPlacement(props: SignLayerProps): ZoomPlacement {
  const { width, height, languageUnit } = props;
  const offTop = getFraction('offTop', props);
  const offBottom = getFraction('offBottom', props);
  const widthToHeight = settings.videoRatio;
  const scale = Math.max(
    1,
    Math.min(width / (height * widthToHeight * getFraction('width', props)), 1 / (1 - (offTop + offBottom))),
  );
  const scaledHeight = height * scale;
  const scaledWidth = scaledHeight * widthToHeight;
  const overflow = scaledHeight - height;
  const left =
    width / 2 +
    getFraction('leftSkew', props) * width -
    scaledWidth * (languageUnit.getXAxisCenterFraction() || 0.5);
  return {
    top: overflow > 0 ? -(offTop / (offTop + offBottom)) * overflow : 0,
    // A recording wider than the box fills it, a narrower one is centered
    left: scaledWidth < width ? (width - scaledWidth) / 2 : clamp(left, width - scaledWidth, 0),
    width: scaledWidth,
    height: scaledHeight,
  };
}

function getFraction(name: keyof Sizing, { addOutlineBox, sizing, videoId }: SignLayerProps): number {
  if (addOutlineBox) return uncut[name]! / 100;
  return (sizing?.[name] ?? getSizingParam(name, videoId) ?? uncut[name]!) / 100;
}
