import type { ReactElement } from 'react';
import { Div } from '@/components/generic/Div';
import { gState } from '@/state/core/gState';
import { settings } from '@/state/core/settings';
import { getDownloadedAssetDeleteVersion } from '@/state/signs/files/deleteOldVideoFilesMaybe';
import { downloadFilters } from './files/downloadFilters';
import { getVideoIdsByStatus } from './getVideoIdsByStatus';
import { Line, Panel } from './Panel';
import { useRerenderEvery } from './useRerenderEvery';
import { videoTestParams as params } from './videoTestParams';

const REDRAW_MS = 2000;

/** Counts videos and pictures of signs by where they are stored. */
export function VideoTest_StatsBar(): ReactElement {
  useRerenderEvery(REDRAW_MS);
  const { downloaded, preloaded, s3Only, failed } = getVideoIdsByStatus();
  const images = Object.keys(gState.assetDownloadStateObjects['SIGN-JPG-IMAGE'] ?? {});
  return (
    <Panel title="Videos">
      <Stats
        stats={{
          downloaded: downloaded.length,
          preloaded: preloaded.length,
          's3-only': s3Only.length,
          'failed to download': failed.length,
        }}
      />
      <Stats stats={countRecords()} />
      <Line text="Images" makeBold />
      <Stats stats={{ downloaded: images.length, preloaded: Object.keys(settings.jpgSources).length }} />
    </Panel>
  );
}

/** Counts download records by state, including videos that the course no longer has. */
function countRecords(): Record<string, number> {
  const records = Object.values(gState.assetDownloadStateObjects['SIGN-MP4-VIDEO'] ?? {});
  const count = (filter: keyof typeof downloadFilters) => records.filter(downloadFilters[filter].test).length;
  const [safe, unsafe] = [count('androidSafeTrue'), count('androidSafeFalse')];
  return {
    '<10 min': count('last10Min'),
    '>1 hr': count('olderThan1Hour'),
    'play fails': count('hasPlayFails'),
    'androidSafe=T': safe,
    'androidSafe=F': unsafe,
    'androidSafe=?': records.length - safe - unsafe,
    deleteVer: getDownloadedAssetDeleteVersion(),
  };
}

function Stats({ stats }: { stats: Record<string, number> }): ReactElement {
  return (
    <Div flexDirection flexWrap gapCW={params.gapCW}>
      {Object.entries(stats).map(([label, value]) => (
        <Div key={label}>
          <Line text={label} {...params.faded} />
          <Line text={String(value)} makeBold />
        </Div>
      ))}
    </Div>
  );
}
