import { getAssetDownloadStateObj } from '@/state/signs/files/getAssetDownloadStateObj';
import { getStrObjParamSummary, getStrObjParamSummaryType2 } from './getStrObjParamSummary';
import type { SignState } from './SignState';

/** Returns the fields of a playback state and the download records of its video and still, for the debug log. */
export function getSignStateStrSummary(state: SignState): string {
  const { videoId } = state;
  const video = getAssetDownloadStateObj('SIGN-MP4-VIDEO', videoId);
  const still = getAssetDownloadStateObj('SIGN-JPG-IMAGE', videoId);
  const dump = (obj: object) =>
    getStrObjParamSummary({ obj, truthyParamsOnly: true, dontShowObjInternals: true });
  const whether = (record: { getIfAssumedValid(): boolean }) =>
    record.getIfAssumedValid() ? 'assumed downladed' : 'assumed NOT downladed';
  return [
    getStrObjParamSummaryType2(state),
    video
      ? `\n\nSIGN-MP4-VIDEO ${videoId} ${whether(video)}\n${dump(video)}`
      : `\n\nno download-state-obj ${videoId} SIGN-MP4-VIDEO`,
    still
      ? `\nSIGN-JPG-IMAGE ${videoId} (${whether(still)})\n${dump(still)}`
      : `\n\nno download-state-obj ${videoId} SIGN-JPG-IMAGE`,
  ].join('');
}
