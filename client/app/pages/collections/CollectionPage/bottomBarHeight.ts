import { cw } from '@/layout/units';
import { collectionBottomBarParams } from './collectionPageParams';

export function bottomBarHeight(): number {
  return cw(collectionBottomBarParams.heightCW);
}
