import type { ReactNode } from 'react';
import type { AssetId } from '@/assets/assets';
import { assets } from '@/assets/assets';
import { SubComponent } from '@/components/generic/SubComponent';
import { cw } from '@/layout/units';
import { Picture } from '@/platform/drawing/Picture';
import { lessonTileLayoutParams } from './lessonTileLayoutParams';

interface LessonTileImagesProps {
  bgAsset: AssetId;
  iconAsset: AssetId;
  width: number;
  height: number;
  isPressed: boolean;
}

/** The face of a tile. While it is pressed it goes down, and what would stand out below is cut off by its box. */
export class LessonTileImages extends SubComponent<LessonTileImagesProps> {
  propsChanged(next: LessonTileImagesProps): boolean {
    const { bgAsset, iconAsset, width, height, isPressed } = this.props;
    return (
      next.bgAsset !== bgAsset ||
      next.iconAsset !== iconAsset ||
      next.width !== width ||
      next.height !== height ||
      next.isPressed !== isPressed
    );
  }

  render(): ReactNode {
    const { bgAsset, iconAsset, width, height, isPressed } = this.props;
    const top = isPressed ? cw(lessonTileLayoutParams.offsetPressedSvgUnits) : 0;
    const style = { position: 'absolute', top, left: 0, width, height } as const;
    return (
      <>
        <Picture source={assets.get(bgAsset) as number} style={style} />
        <Picture source={assets.get(iconAsset) as number} style={style} />
      </>
    );
  }
}
