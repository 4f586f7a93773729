export const contrast = { isHigh: false };
