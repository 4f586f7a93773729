import type { VideoId } from './data/contentRecords';

/**
 * The name of a clip in all its versions. "ASL_0136[2m25.4817s]" is a version of "ASL_0136[2m25s]": the digits change with
 * the description of the sign, so that devices fetch it anew.
 */
export const getClipName = (videoId: VideoId): VideoId => videoId.replace(/\.\d+s\]/, 's]');
