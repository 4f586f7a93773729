const query = window.matchMedia('(prefers-reduced-motion: reduce)');

export const motion = {
  get isReduced(): boolean {
    return query.matches;
  },
};
