import type { ComponentType } from 'react';
import { getIfPlentyOfVerticalSpace, taskLayoutParams } from '@/layout/learnScreen/taskLayoutParams';
import type { LanguageUnit } from '@/state/content/LanguageUnit';
import type { RunParams } from '@/state/learnFlow/handcraftedTasks/generateStaticTask';
import type { Task } from './Task';
import type { TaskType } from './taskTypes';

export type TaskClass = new (fields: never) => Task;
export type TaskGenerator = (lu: LanguageUnit) => Task;

/** A matching game that chooses its signs itself. */
export interface SubType {
  header: () => App.TransResult;
  generator?: (params: RunParams) => Task;
}

export interface DescriptorFields {
  /** Shown above a task that has no header of its own. */
  header: App.TransResult | ((lu: LanguageUnit) => App.TransResult);
  /** Wanted shares among all tasks, among those on signs and among those on sentences. */
  desiredFrequency?: number;
  desiredFrequencySignTasks?: number;
  desiredFrequencySentenceTasks?: number;
  tryFirstLevel?: number;
  hardToGuess?: boolean;
  /** A short label for developers. */
  shorthand: string;
  /** Whether such a task may be generated for the sign. */
  isAllowed: (lu: LanguageUnit) => unknown;
}

/** Everything that distinguishes one task type from the others. */
// biome-ignore lint/suspicious/noUnsafeDeclarationMerging: the constructor assigns the fields
export class TaskTypeDescriptor {
  // Handed in by those who own them, as they lie above the state.
  componentClass?: ComponentType;
  generator?: TaskGenerator | null;
  subTypes?: Record<string, SubType>;

  constructor(
    readonly id: TaskType,
    readonly objectClass: TaskClass,
    fields: DescriptorFields,
  ) {
    Object.assign(this, fields);
  }

  /** Rows of the match board, and matched pairs between two refills. Other types have neither. */
  get defaultRowCount(): number | undefined {
    return this.getMatchParams()?.defaultRowCount;
  }

  get replaceEveryN(): number | undefined {
    return this.getMatchParams()?.replaceEveryN;
  }

  private getMatchParams() {
    const isMatchingGame = this.id === 'MULTI_MATCH_SIGNS_WITH_TRANSLATIONS';
    return isMatchingGame ? taskLayoutParams[this.id] : undefined;
  }

  getHeader(lu: LanguageUnit): App.TransResult {
    return typeof this.header === 'function' ? this.header(lu) : this.header;
  }

  getifAllowed = (lu: LanguageUnit) => Boolean(this.isAllowed(lu));
  getObjectClass = () => this.objectClass;
  getComponentClass = () => this.componentClass;
  getGenerator = () => this.generator;
  getDesiredFrequency = () => this.desiredFrequency;
  getDesiredFrequencySignTasks = () => this.desiredFrequencySignTasks;
  getDesiredFrequencySentenceTasks = () => this.desiredFrequencySentenceTasks;
  getTryFirstLevel = () => this.tryFirstLevel ?? 0;
  getIfHardToGuess = () => Boolean(this.hardToGuess);
  getIfPlentyOfVerticalSpace = () => getIfPlentyOfVerticalSpace(this.id);
  getShorthand = () => this.shorthand;
}
export interface TaskTypeDescriptor extends DescriptorFields {}
