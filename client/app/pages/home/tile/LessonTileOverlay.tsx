import type { ReactNode } from 'react';
import { assets } from '@/assets/assets';
import { getIfOneDiffers, SubComponent } from '@/components/generic/SubComponent';
import { getEffectiveModuleLevel } from '@/pages/home/hydration/getEffectiveModuleLevel';
import { contrast } from '@/platform/device/contrast';
import { PictureStack } from '@/platform/drawing/PictureStack';
import type { ModuleId } from '@/state/content/data/contentRecords';
import type { Topic } from '@/state/core/topics';

interface LessonTileOverlayProps {
  moduleId: ModuleId;
  width: number;
  height: number;
  isPressed: boolean;
}

/** Covers the lower edge of pressed tiles in the white of the map, which contrast themes can make black. */
export class LessonTileOverlay extends SubComponent<LessonTileOverlayProps> {
  subTo: Topic = `moduleOverlay_${this.props.moduleId}`;

  propsChanged(next: LessonTileOverlayProps): boolean {
    return getIfOneDiffers(next, this.props);
  }

  render(): ReactNode {
    const { moduleId, width, height } = this.props;
    if (getEffectiveModuleLevel(moduleId) < 3 || contrast.isHigh) return null;
    const source = assets.get('LessonTile_PressOverlay') as number;
    return <PictureStack sources={[source]} width={width} height={height} />;
  }
}
