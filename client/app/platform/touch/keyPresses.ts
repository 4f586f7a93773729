/**
 * Calls the listener with every key that is pressed outside text fields. If it returns true, the key's default action
 * is prevented. Returns the function that unsubscribes.
 */
export type FollowKeyPresses = (listener: (key: string) => boolean) => () => void;

/** Phones send keys to text fields only. */
export const followKeyPresses: FollowKeyPresses = () => () => {};
