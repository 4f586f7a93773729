import { cw } from '@/layout/units';
import { collectionPageParams } from './collectionPageParams';

export function bottomBarHeight(): number {
  return cw(collectionPageParams.bottomBar.heightCW);
}
