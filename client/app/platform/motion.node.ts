export const motion = { isReduced: false };
