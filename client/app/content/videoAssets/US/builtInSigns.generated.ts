// Written by `npm run make:signs`.
type FileTable = Record<string, () => number>;

export const jpgSources: FileTable = {};
export const mp4Sources: FileTable = {};
export const pngIllustrations: FileTable = {};
