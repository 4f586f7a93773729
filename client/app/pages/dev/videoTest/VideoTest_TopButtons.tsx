import type { ReactElement } from 'react';
import { Div } from '@/components/generic/Div';
import { showAlert } from '@/platform/touch/alert';
import { destroyAllDownloads } from './files/destroyAllDownloads';
import { SmallButton } from './SmallButton';
import { videoTestParams } from './videoTestParams';

async function destroyAndTell(): Promise<void> {
  const count = await destroyAllDownloads();
  showAlert(`File destroyed for ${count} objects`);
}

export function VideoTest_TopButtons({ onDownloadVideo }: { onDownloadVideo: () => void }): ReactElement {
  return (
    <Div flexDirection gapCW={videoTestParams.gapCW}>
      <SmallButton text="Download video" onPress={onDownloadVideo} makeSmaller />
      <SmallButton text="Destroy all downloads" onPress={destroyAndTell} makeSmaller />
    </Div>
  );
}
