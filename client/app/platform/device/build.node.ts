/** In Node, the app behaves like its released Android build. */
export const build = { isDev: false, isAndroid: true, isIos: false, isWeb: false };
