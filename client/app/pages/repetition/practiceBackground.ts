/** The sky over the practice pages, and the sheet that their cards lie on. */
export const practiceBackground = { topColor: '#FFCC66', bottomColor: '#FBFBFB' };
