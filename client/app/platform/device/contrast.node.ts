export const contrast = { isHigh: false, isDark: false };
