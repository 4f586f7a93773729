export const fonts = { load: async () => {}, getIfLoaded: () => true };
