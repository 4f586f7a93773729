/** Outside a device the app counts as its shipped Android build. */
export const build = { isDev: false, isAndroid: true, isIos: false, isWeb: false };
