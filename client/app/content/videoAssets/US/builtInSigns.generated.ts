// Written by `npm run make:signs`.
type FileTable = Record<string, () => number>;

export const jpgSources: FileTable = {
  'ASL_0136[2m25s]': () => require('./JPGs/ASL_0136__2m25s__.jpg'),
  'ASL_0299[48m20s]': () => require('./JPGs/ASL_0299__48m20s__.jpg'),
  'ASL_0152[41m41s]': () => require('./JPGs/ASL_0152__41m41s__.jpg'),
};

export const mp4Sources: FileTable = {
  'ASL_0136[2m25s]': () => require('./MP4s/ASL_0136__2m25s__.mp4'),
  'ASL_0299[48m20s]': () => require('./MP4s/ASL_0299__48m20s__.mp4'),
  'ASL_0152[41m41s]': () => require('./MP4s/ASL_0152__41m41s__.mp4'),
};

export const pngIllustrations: FileTable = {
};
