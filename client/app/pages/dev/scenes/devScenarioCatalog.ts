import type { PageName } from '@/navFlow/pageNames';
import { pageSources } from '@/pages/pageLoader';
import { devTaskScenarioModes, type TaskMode } from '@/playthrough/sampleTasks/devTaskScenarioModes';
import { setupTaskDevState } from '@/playthrough/sampleTasks/setupTaskDevState';
import { type TaskType, taskTypes } from '@/state/tasks/taskTypes';
import { devScenariosByPage } from './devScenariosByPage';
import type { Scenes, SetUp } from './Scenes';
import { cleanStr, DEFAULT_MODE, decodeDevScenarioModeId, splitTargetAndMode } from './scenarioIds';

/** A parsed scene id. */
export interface DevScenarioViewProps {
  scenarioId: string;
  targetType: 'page' | 'taskType';
  target: string;
  mode: string;
  pageToShow: PageName;
  /** Sets up the scene. Undefined if the id names a page with several modes, but no mode. */
  fun?: SetUp;
  availableModes?: string[];
}

const getIfPage = (target: string): target is PageName => pageSources.has(target);
const getIfTaskType = (target: string): target is TaskType => Object.hasOwn(taskTypes, target);

/** Returns a scene for each state of a task type, within a lesson. */
function getScenesOfTaskType(taskType: TaskType): Scenes {
  const { defaultModes, modesByTaskType, modeConfigByTaskType } = devTaskScenarioModes;
  const {
    includeDefaultModes = true,
    excludeDefaultModes = [],
    modes,
  } = modeConfigByTaskType[taskType] ?? {};
  const usual = Object.entries(includeDefaultModes ? defaultModes : {});
  const all: [string, TaskMode][] = [
    ...usual.filter(([label]) => !excludeDefaultModes.includes(label)),
    ...Object.entries(modes ?? modesByTaskType[taskType] ?? {}),
  ];
  return Object.fromEntries(all.map(([label, mode]) => [label, () => showTask(taskType, mode)]));
}

function showTask(taskType: TaskType, mode: TaskMode): void {
  const { answerCorrectly, answerState, preferLongTextOptions } = mode;
  setupTaskDevState(taskType, answerCorrectly, answerState, { preferLongTextOptions, useLessonShell: true });
}

function getScenes(target: string): Scenes {
  if (getIfPage(target)) return devScenariosByPage[target] ?? {};
  return getIfTaskType(target) ? getScenesOfTaskType(target) : {};
}

/** Returns the labels of a page's or task type's scenes, the default first. */
export function getModesForTarget(target?: string | null): string[] {
  const rank = (label: string) => (label === DEFAULT_MODE ? 0 : 1);
  return Object.keys(getScenes(cleanStr(target))).sort(
    (one, other) => rank(one) - rank(other) || one.localeCompare(other),
  );
}

/** Returns undefined if the id names no scene. Pages that look the same for all users have none. */
export function getDevScenarioViewPropsFromId(id?: string | null): DevScenarioViewProps | undefined {
  const { target, mode } = splitTargetAndMode(id);
  const availableModes = getModesForTarget(target);
  if (availableModes.length === 0) return undefined;
  const props = {
    scenarioId: cleanStr(id),
    target,
    ...(getIfPage(target)
      ? { targetType: 'page' as const, pageToShow: target }
      : { targetType: 'taskType' as const, pageToShow: 'LessonPage' as const }),
  };
  const isOpen = !mode && props.targetType === 'page' && availableModes.length > 1;
  if (isOpen) return { ...props, mode: '', availableModes };
  const label = mode ? decodeDevScenarioModeId(mode) : availableModes[0]!;
  const scene = availableModes.includes(label) ? label : getSceneOfUnknownMode(target, label);
  return scene ? { ...props, mode: label, fun: getScenes(target)[scene] } : undefined;
}

/** Falls back to the unanswered task, unless the type excludes this mode. */
function getSceneOfUnknownMode(target: string, label: string): string | undefined {
  if (!getIfTaskType(target)) return undefined;
  const { excludeDefaultModes = [] } = devTaskScenarioModes.modeConfigByTaskType[target] ?? {};
  return excludeDefaultModes.includes(label) ? undefined : DEFAULT_MODE;
}
