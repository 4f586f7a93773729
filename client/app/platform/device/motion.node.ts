/** No animations in Node, so that tests see every change at once. */
export const motion = { isReduced: true };
