const query = window.matchMedia('(prefers-contrast: more), (forced-colors: active)');

export const contrast = {
  get isHigh(): boolean {
    return query.matches;
  },
};
