import type { DivStyle } from '@/components/generic/div/DivProps';
import { contrast } from '@/platform/device/contrast';

/** Of what can't be chosen yet. iOS shows no greyscale; there it is only pale. */
export const disabledLook = {
  filter: 'grayscale(1)',
  get opacity() {
    return contrast.isHigh ? 1 : 0.55;
  },
} satisfies DivStyle;
