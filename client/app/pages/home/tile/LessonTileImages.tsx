import type { ReactNode } from 'react';
import type { AssetId } from '@/assets/assets';
import { assets } from '@/assets/assets';
import { SubComponent } from '@/components/generic/SubComponent';
import { cw } from '@/layout/units';
import { PictureStack } from '@/platform/drawing/PictureStack';
import { lessonTileLayoutParams } from './lessonTileLayoutParams';

interface LessonTileImagesProps {
  bgAsset: AssetId;
  iconAsset: AssetId;
  isNextLesson: boolean;
  width: number;
  height: number;
  isPressed: boolean;
}

/** The face of a tile. While it is pressed it goes down, and what would stand out below is cut off by its box. */
export class LessonTileImages extends SubComponent<LessonTileImagesProps> {
  propsChanged(next: LessonTileImagesProps): boolean {
    const { bgAsset, iconAsset, isNextLesson, width, height, isPressed } = this.props;
    return (
      next.bgAsset !== bgAsset ||
      next.iconAsset !== iconAsset ||
      next.isNextLesson !== isNextLesson ||
      next.width !== width ||
      next.height !== height ||
      next.isPressed !== isPressed
    );
  }

  render(): ReactNode {
    const { bgAsset, iconAsset, isNextLesson, width, height, isPressed } = this.props;
    const pictures: AssetId[] = isNextLesson ? [bgAsset, 'LessonTile_Next', iconAsset] : [bgAsset, iconAsset];
    return (
      <PictureStack
        sources={pictures.map((id) => assets.get(id) as number)}
        width={width}
        height={height}
        top={isPressed ? cw(lessonTileLayoutParams.offsetPressedSvgUnits) : 0}
      />
    );
  }
}
