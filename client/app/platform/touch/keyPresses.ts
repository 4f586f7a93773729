/** Calls the listener with keys pressed outside text fields. Returning true prevents the default action. */
export type OnKeyPress = (listener: (key: string) => boolean) => () => void;

/** Phones send keys to text fields only. */
export const onKeyPress: OnKeyPress = () => () => {};
