export const isTablet = false;
