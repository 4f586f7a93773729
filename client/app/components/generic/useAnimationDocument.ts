import { useEffect, useState } from 'react';
import { type AssetId, assets } from '@/assets/assets';
import type { LottieDocument } from '@/platform/drawing/AnimationPlayer';

/** What has come once is there at once the next time. */
const loaded = new Map<AssetId, LottieDocument>();

/** The document of an animation; nothing until it has come. */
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
