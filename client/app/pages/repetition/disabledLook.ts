import type { DivStyle } from '@/components/generic/div/DivProps';
import { contrast } from '@/platform/device/contrast';

/** Style of locked options. On iOS, which ignores the filter, they are only pale. */
export const disabledLook = {
  filter: 'grayscale(1)',
  get opacity() {
    return contrast.isHigh ? 1 : 0.55;
  },
} satisfies DivStyle;
