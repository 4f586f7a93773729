import { type ReactElement, useState } from 'react';
import { Div } from '@/components/generic/Div';
import { gState } from '@/state/core/gState';
import type { StoredDownloadState } from '@/state/core/signAssetTypes';
import { ToolButton } from '../../ToolButton';
import { Line, Panel } from '../Panel';
import { useRerenderEvery } from '../useRerenderEvery';
import { type DownloadFilter, downloadFilters } from './downloadFilters';

const REDRAW_MS = 2000;
const MOST_ROWS = 100;
const HASH_LENGTH = 10;
const SHADE = '#E3E9EC';

const filterKeys = Object.keys(downloadFilters) as DownloadFilter[];

/** Lists the download records of sign videos that pass all selected filters. */
export function VideoTest_AssetDownloadStatePanel(): ReactElement {
  useRerenderEvery(REDRAW_MS);
  const [activeFilters, setActiveFilters] = useState<DownloadFilter[]>([]);
  const toggleFilter = (key: DownloadFilter) => {
    const others = activeFilters.filter((other) => other !== key);
    setActiveFilters(activeFilters.includes(key) ? others : [...others, key]);
  };
  const all = Object.entries(gState.assetDownloadStateObjects['SIGN-MP4-VIDEO'] ?? {});
  const found = all.filter(([, record]) => activeFilters.every((key) => downloadFilters[key].test(record)));
  const isFiltered = activeFilters.length > 0;
  return (
    <Panel title="Asset Download States (SIGN-MP4-VIDEO)">
      <Line
        text={
          isFiltered
            ? `Download-objects that match filter: ${found.length} out of ${all.length}`
            : `Total: ${all.length} objects`
        }
        makeBold={isFiltered}
      />
      <Div flexDirection flexWrap>
        {filterKeys.map((key) => (
          <ToolButton
            key={key}
            text={downloadFilters[key].label}
            isActive={activeFilters.includes(key)}
            onPress={() => toggleFilter(key)}
          />
        ))}
      </Div>
      {found.length === 0 && <Line text="No objects match." />}
      {found.slice(0, MOST_ROWS).map(([videoId, record], index) => (
        <Row key={videoId} videoId={videoId} record={record} isShaded={index % 2 === 0} />
      ))}
      {found.length > MOST_ROWS && <Line text={`... and ${found.length - MOST_ROWS} more`} />}
    </Panel>
  );
}

interface RowProps {
  videoId: string;
  record: StoredDownloadState;
  isShaded: boolean;
}

function Row({ videoId, record, isShaded }: RowProps): ReactElement {
  const { hash, msDownload, msLastPlayFail, safeFilename } = record;
  const facts = [
    `hash=${hash ? `${hash.slice(0, HASH_LENGTH)}...` : '-'}`,
    `downloaded=${getTimeAgoStr(msDownload)}`,
    `playFail=${getTimeAgoStr(msLastPlayFail)}`,
  ];
  return (
    <Div backgroundColor={isShaded ? SHADE : undefined} paddingCW={4}>
      <Line text={videoId} makeBold />
      <Line text={facts.join(' | ')} />
      <Line text={`safe=${safeFilename ?? '-'}`} />
    </Div>
  );
}

/** Returns an age such as "1d 2h 3m ago". */
function getTimeAgoStr(ms?: number): string {
  if (!ms) return '-';
  const minutes = Math.max(0, Math.floor((Date.now() - ms) / 60_000));
  const hours = Math.floor(minutes / 60);
  const days = Math.floor(hours / 24);
  const parts = [days && `${days}d`, hours && `${hours % 24}h`, `${minutes % 60}m ago`];
  return parts.filter(Boolean).join(' ');
}
