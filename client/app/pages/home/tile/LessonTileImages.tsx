import type { ReactNode } from 'react';
import type { AssetId } from '@/assets/assets';
import { assets } from '@/assets/assets';
import { getIfOneDiffers, SubComponent } from '@/components/generic/SubComponent';
import { cw } from '@/layout/units';
import { PictureStack } from '@/platform/drawing/PictureStack';
import { lessonTileLayoutParams } from './lessonTileLayoutParams';

interface LessonTileImagesProps {
  bgAsset: AssetId;
  iconAsset: AssetId;
  width: number;
  height: number;
  isPressed: boolean;
}

/** The picture of a tile. Moves down while pressed; its parent clips the lower part. */
export class LessonTileImages extends SubComponent<LessonTileImagesProps> {
  propsChanged(next: LessonTileImagesProps): boolean {
    return getIfOneDiffers(next, this.props);
  }

  render(): ReactNode {
    const { bgAsset, iconAsset, width, height, isPressed } = this.props;
    return (
      <PictureStack
        sources={[assets.get(bgAsset) as number, assets.get(iconAsset) as number]}
        width={width}
        height={height}
        top={isPressed ? cw(lessonTileLayoutParams.offsetPressedSvgUnits) : 0}
      />
    );
  }
}
