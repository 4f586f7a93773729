import type { ReactElement } from 'react';
import { Div } from '@/components/generic/Div';
import { ToolButton } from '../ToolButton';
import { cycleParams } from './cycleParams';
import type { CycleProblem, ScreenCycle } from './ScreenCycle';

interface CycleProblemViewProps {
  cycle: ScreenCycle;
  problem: CycleProblem;
}

/** In place of a view that can't be shown. */
export function CycleProblemView({ cycle, problem }: CycleProblemViewProps): ReactElement {
  const { title, error } = problem;
  const lines = [`viewId: ${cycle.viewId}`, `message: ${error.message}`, '', `stack:\n${error.stack}`];
  return (
    <Div makeScreenSize makeScrollable position="absolute" topNum={0} leftNum={0} backgroundColor="white">
      <Div paddingCW={24} paddingTopCW={80} gapCW={12}>
        <Div role="alert" text={title} fontSizeFS={20} makeBoldest />
        <Div text={lines.join('\n')} fontSizeFS={cycleParams.fontSizeFS} />
        <ToolButton text="Retry" isActive onPress={() => cycle.navigateToViewId(cycle.viewId)} />
      </Div>
    </Div>
  );
}
