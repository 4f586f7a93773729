import { getIfLoaded } from '@/state/signs/files/getIfLoaded';
import { getPreloadedAssetFun } from '@/state/signs/files/getPreloadedAssetFun';

/** Whether the video was downloaded or shipped with the app. */
export const getIfOnDevice = (videoId: string) => getIfLoaded('SIGN-MP4-VIDEO', videoId);
export const getIfShippedWithApp = (videoId: string) => !!getPreloadedAssetFun('SIGN-MP4-VIDEO', videoId);
export const getIfDownloaded = (videoId: string) => getIfOnDevice(videoId) && !getIfShippedWithApp(videoId);
export const getIfNotLoaded = (videoId: string) => !getIfOnDevice(videoId);
