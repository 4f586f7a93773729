import { type ReactElement, useState } from 'react';
import { Div } from '@/components/generic/Div';
import { ToolButton } from '../../ToolButton';
import { Line, Panel } from '../Panel';
import { videoTestParams as params } from '../videoTestParams';
import { listVideoFiles, type VideoFileList } from './listVideoFiles';

const { bad, unusual } = params.colors;
/** Some devices refuse brackets in file names. */
const BRACKETS = /[[\]]|%5B|%5D/i;

/** Lists the sign videos in the device's folder, with or without a download record. */
export function VideoTest_FilesListPanel(): ReactElement {
  const [list, setList] = useState<VideoFileList>();
  const refresh = async () => setList(await listVideoFiles());
  return (
    <Panel title="Video Files on Disk">
      <Div flexDirection>
        <ToolButton text="Refresh" isActive onPress={refresh} />
      </Div>
      {list ? <Result {...list} /> : <Line text="Press Refresh to load." />}
    </Panel>
  );
}

function Result({ dirUri, files, listError, legacyError }: VideoFileList): ReactElement {
  const color = files ? unusual : bad;
  const heading = files ? 'Listing failed. These come from the older way to list:' : 'Listing failed:';
  return (
    <>
      {dirUri && <Line text={`Dir: ${dirUri}`} {...params.faded} />}
      {listError && <Line text={heading} makeBold color={color} />}
      {listError && <Line text={listError} color={color} />}
      {legacyError && <Line text="The older way to list failed as well:" makeBold color={bad} />}
      {legacyError && <Line text={legacyError} color={bad} />}
      {files && <Line text={`${files.length} file${files.length === 1 ? '' : 's'}`} />}
      {files?.map((name) => (
        <Line key={name} text={name} color={BRACKETS.test(name) ? unusual : params.text.color} />
      ))}
    </>
  );
}
