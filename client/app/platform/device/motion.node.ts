/** Outside a device nothing has to move, so that tests see every change at once. */
export const motion = { isReduced: true };
