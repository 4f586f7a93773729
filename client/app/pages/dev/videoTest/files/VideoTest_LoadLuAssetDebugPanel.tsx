import type { ReactElement } from 'react';
import { gState } from '@/state/core/gState';
import type { LoadAttempt, LuAssetLoadingDebug } from '@/state/signs/files/luAssetLoadingDebug';
import { formatTime } from '../formatTime';
import { Line, Panel } from '../Panel';
import { useRerenderEvery } from '../useRerenderEvery';

const params = {
  redrawMs: 1000,
  backgroundColor: '#FBEDEB',
  longestError: 240,
  longestStep: 120,
  shownErrors: 8,
  shownAttempts: 10,
};

/** Shows the attempts and errors of `loadLuAsset`. */
export function VideoTest_LoadLuAssetDebugPanel(): ReactElement {
  useRerenderEvery(params.redrawMs);
  const debug = (gState.luAssetLoadingDebug ?? {}) as Partial<LuAssetLoadingDebug>;
  const { started = 0, success = 0, skipped = 0, failed = 0, lastError, lastErrorMs } = debug;
  const attempts = Array.isArray(debug.attempts) ? debug.attempts : [];
  const errors = attempts.filter(({ status }) => status === 'error');
  return (
    <Panel title="loadLuAsset debug panel" backgroundColor={params.backgroundColor}>
      <Line text={`started=${started} success=${success} skipped=${skipped} failed=${failed}`} />
      <Line text={`lastError: ${formatTime(lastErrorMs)} | ${clip(lastError || '-', params.longestError)}`} />
      <Line text="Recent errors" makeBold />
      <Attempts attempts={errors.slice(0, params.shownErrors)} ifNone="No errors yet." />
      <Line text="Recent attempts" makeBold />
      <Attempts attempts={attempts.slice(0, params.shownAttempts)} ifNone="No attempts yet." />
    </Panel>
  );
}

function Attempts({ attempts, ifNone }: { attempts: LoadAttempt[]; ifNone: string }): ReactElement {
  return <Line text={attempts.map(describeAttempt).join('\n') || ifNone} />;
}

function describeAttempt({ ms, status, assetType, luOrVideoId, log }: LoadAttempt): string {
  const id = typeof luOrVideoId === 'string' ? luOrVideoId : luOrVideoId?.getId();
  const lastStep = clip(log?.at(-1) ?? '', params.longestStep);
  return `[${formatTime(ms)}] ${status || '?'} | ${assetType || '-'} | ${id || '-'} | ${lastStep}`;
}

function clip(text: string, longest: number): string {
  return text.length > longest ? `${text.slice(0, longest - 3)}...` : text;
}
