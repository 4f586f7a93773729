export const splashScreen = { keep: async () => {}, hide: async () => {} };
