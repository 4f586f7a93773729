const highContrast = window.matchMedia('(prefers-contrast: more), (forced-colors: active)');
const darkTheme = window.matchMedia('(forced-colors: active) and (prefers-color-scheme: dark)');

export const contrast = {
  get isHigh(): boolean {
    return highContrast.matches;
  },
  get isDark(): boolean {
    return darkTheme.matches;
  },
};
