import { palette } from '@/layout/palette';

/** The sky over the practice pages, and the sheet that their cards lie on. */
export const practiceBackground = { topColor: palette.yellow.main, bottomColor: '#FBFBFB' };
