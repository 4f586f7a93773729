import type { ReactElement, ReactNode } from 'react';
import { Div } from '@/components/generic/Div';
import type { LanguageUnit } from '@/state/content/LanguageUnit';
import type { Task } from '@/state/tasks/Task';
import type { ContentViewProps } from './ContentViewProps';
import { describeTask } from './describeTask';
import { openPreview } from './openPreview';
import { VideoIdOrLuTextWithPopup } from './VideoIdOrLuTextWithPopup';

/** Shows the question, the signs and the options of a task. A press opens a preview. */
export function Task_ConsoleView({ value: task, sf }: ContentViewProps<Task>): ReactElement {
  const { header, lus, glossText, optionRows, options, luGloss } = describeTask(task);
  const fontSizeFS = 10 * sf;
  const line = (divId: string, text: string | undefined): ReactNode =>
    text !== undefined && <Div divId={divId} text={text} fontSizeFS={fontSizeFS} textAlignCenter />;
  return (
    <Div divId="d183" putContentCenter onPress={() => openPreview(task)}>
      {line('d184', header)}
      <Div divId="d185" text={task.getTaskType()} fontSizeFS={fontSizeFS} makeBoldest textAlignCenter />
      <Div divId="d191" putContentCenter>
        {lus.map(([label, lu]) => (
          <LuRow key={label} label={label} lu={lu} fontSizeFS={fontSizeFS} />
        ))}
        {line('d186', glossText)}
        <Div divId="d188" putContentCenter>
          {optionRows.map((text) => (
            <Div key={text} divId="d187" text={text} fontSizeFS={fontSizeFS} textAlignCenter />
          ))}
        </Div>
        {line('d189', options)}
        {line('d190', luGloss)}
      </Div>
    </Div>
  );
}

function LuRow({
  label,
  lu,
  fontSizeFS,
}: {
  label: string;
  lu: LanguageUnit;
  fontSizeFS: number;
}): ReactElement {
  return (
    <Div divId="d192" flexDirection putContentCenter gapCW={4}>
      <Div divId="d193" text={label} fontSizeFS={fontSizeFS} />
      <VideoIdOrLuTextWithPopup lu={lu} addVideoIdList />
    </Div>
  );
}
