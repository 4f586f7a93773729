/** The time of day, in the format of the device. */
export const formatTime = (ms?: number) => (ms ? new Date(ms).toLocaleTimeString() : '-');
