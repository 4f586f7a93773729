export const splashScreen = { isTakenOver: true, keep: async () => {}, hide: async () => {} };
