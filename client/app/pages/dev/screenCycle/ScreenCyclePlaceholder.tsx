import type { ReactElement } from 'react';
import { Div } from '@/components/generic/Div';
import { getDevScenarioViewPropsFromId } from '../scenes/devScenarioCatalog';
import { ToolButton } from '../ToolButton';
import { cycleParams } from './cycleParams';
import type { CycleProblem, ScreenCycle } from './ScreenCycle';

/** Shown while a view loads, and instead of a view that fails. */
export function ScreenCyclePlaceholder({ cycle }: { cycle: ScreenCycle }): ReactElement {
  const { problem, viewId } = cycle;
  const lines = problem ? describeProblem(cycle, problem) : describePhase(cycle);
  return (
    <Div makeScreenSize makeScrollable position="absolute" topNum={0} leftNum={0} backgroundColor="white">
      <Div paddingCW={24} paddingTopCW={80} gapCW={12}>
        {problem && <Div role="alert" text={problem.title} fontSizeFS={20} makeBoldest />}
        <Div text={lines.join('\n')} fontSizeFS={cycleParams.fontSizeFS} />
        {problem && <ToolButton text="Retry" isActive onPress={() => cycle.navigateToViewId(viewId)} />}
      </Div>
    </Div>
  );
}

const describePhase = ({ viewId, page, phase }: ScreenCycle) => [
  'Loading…',
  `viewId: ${viewId}`,
  `pageToRender: ${page ?? '(resolving...)'}`,
  `phase: ${phase}`,
];

function describeProblem({ viewId }: ScreenCycle, { error }: CycleProblem): string[] {
  const { targetType = 'page', target = viewId } = getDevScenarioViewPropsFromId(viewId) ?? {};
  return [
    `viewId: ${viewId}`,
    `target: ${targetType} ${target}`,
    `message: ${error.message}`,
    '',
    `stack:\n${error.stack}`,
  ];
}
