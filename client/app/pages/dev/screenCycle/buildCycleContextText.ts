import { buildContextText } from '../panel/buildContextText';
import { getDevScenarioViewPropsFromId, getModesForTarget } from '../scenes/devScenarioCatalog';
import type { ScreenCycle } from './ScreenCycle';

export function buildCycleContextText({ viewId, viewIds, getIndex }: ScreenCycle): string {
  const { targetType, target, mode } = getDevScenarioViewPropsFromId(viewId) ?? {};
  const where = [
    `View: ${viewId}`,
    `Index: ${getIndex() + 1} / ${viewIds.length}`,
    'Viewed via: DevScreenCycleOverlay',
  ];
  const details = [
    targetType === 'taskType' && `Task-type: ${target}`,
    mode && getModesForTarget(target).length > 1 && `Mode: ${mode}`,
  ];
  return buildContextText(
    where,
    details.filter((line) => typeof line === 'string' && line !== '') as string[],
  );
}
