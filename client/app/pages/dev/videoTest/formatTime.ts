/** Returns the time of day in the device's format. */
export const formatTime = (ms?: number) => (ms ? new Date(ms).toLocaleTimeString() : '-');
