import { useEffect, useState } from 'react';
import { type AssetId, assets } from '@/assets/assets';
import type { LottieDocument } from '@/platform/drawing/AnimationPlayer';

/** Cache of loaded animations. */
const loaded = new Map<AssetId, LottieDocument>();

/** Returns the animation's JSON, or undefined while it loads. */
export function useAnimationDocument(sourceId: AssetId): LottieDocument | undefined {
  const [, redraw] = useState(0);
  const source = loaded.get(sourceId) ?? assets.assets[sourceId]?.s?.();
  if (!source) throw new Error(`cd6424cac6 ${sourceId}`);
  const isLate = source instanceof Promise;

  useEffect(() => {
    if (!isLate) return;
    let isGone = false;
    source.then(
      (file) => {
        loaded.set(sourceId, file.default);
        if (!isGone) redraw(1);
      },
      (error) => report('useAnimationDocument', error),
    );
    return () => {
      isGone = true;
    };
  });

  return isLate ? undefined : (source as LottieDocument);
}
