import type { DivStyle } from '@/components/generic/div/DivProps';

/** Of what can't be chosen yet. iOS shows no greyscale; there it is only pale. */
export const disabledLook: DivStyle = { filter: 'grayscale(1)', opacity: 0.55 };
