/**
 * Calls the listener with every key that is pressed while nobody types into a field. Who gives true has used it up. The
 * function that it gives ends that.
 */
export type FollowKeyPresses = (listener: (key: string) => boolean) => () => void;

/** Phones have fields only. */
export const followKeyPresses: FollowKeyPresses = () => () => {};
