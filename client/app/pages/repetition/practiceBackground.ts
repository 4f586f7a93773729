import { palette } from '@/layout/palette';

/** Colors of the header and of the sheet with the cards. */
export const practiceBackground = { topColor: palette.yellow.main, bottomColor: '#FBFBFB' };
