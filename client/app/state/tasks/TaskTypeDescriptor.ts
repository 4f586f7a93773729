import type { ComponentType } from 'react';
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
  plentyOfVerticalSpace?: boolean;
  /** A short label for developers. */
  shorthand: string;
  /** Whether such a task may be generated for the sign. */
  isAllowed: (lu: LanguageUnit) => unknown;
}

/** Everything that distinguishes one task type from the others. */
export class TaskTypeDescriptor {
  readonly id: TaskType;
  header: DescriptorFields['header'];
  objectClass: TaskClass;
  desiredFrequency?: number;
  desiredFrequencySignTasks?: number;
  desiredFrequencySentenceTasks?: number;
  tryFirstLevel?: number;
  hardToGuess: boolean;
  plentyOfVerticalSpace: boolean;
  shorthand: string;
  isAllowed: DescriptorFields['isAllowed'];
  // Handed in by those who own them, as they lie above the state.
  componentClass?: ComponentType;
  generator?: TaskGenerator | null;
  subTypes?: Record<string, SubType>;

  constructor(id: TaskType, objectClass: TaskClass, fields: DescriptorFields) {
    this.id = id;
    this.objectClass = objectClass;
    this.header = fields.header;
    this.desiredFrequency = fields.desiredFrequency;
    this.desiredFrequencySignTasks = fields.desiredFrequencySignTasks;
    this.desiredFrequencySentenceTasks = fields.desiredFrequencySentenceTasks;
    this.tryFirstLevel = fields.tryFirstLevel;
    this.hardToGuess = Boolean(fields.hardToGuess);
    this.plentyOfVerticalSpace = Boolean(fields.plentyOfVerticalSpace);
    this.shorthand = fields.shorthand;
    this.isAllowed = fields.isAllowed;
  }

  /** Rows of the match board, and matched pairs between two refills. Other types have neither. */
  get defaultRowCount(): number | undefined {
    return this.isMatchingGame()
      ? taskLayoutParams.MULTI_MATCH_SIGNS_WITH_TRANSLATIONS.defaultRowCount
      : undefined;
  }

  get replaceEveryN(): number | undefined {
    return this.isMatchingGame()
      ? taskLayoutParams.MULTI_MATCH_SIGNS_WITH_TRANSLATIONS.replaceEveryN
      : undefined;
  }

  private isMatchingGame(): boolean {
    return this.id === 'MULTI_MATCH_SIGNS_WITH_TRANSLATIONS';
  }

  getHeader(lu: LanguageUnit): App.TransResult {
    return typeof this.header === 'function' ? this.header(lu) : this.header;
  }

  getifAllowed(lu: LanguageUnit): boolean {
    return Boolean(this.isAllowed(lu));
  }

  getObjectClass(): TaskClass {
    return this.objectClass;
  }

  getComponentClass(): ComponentType | undefined {
    return this.componentClass;
  }

  getGenerator(): TaskGenerator | null | undefined {
    return this.generator;
  }

  getDesiredFrequency(): number | undefined {
    return this.desiredFrequency;
  }

  getDesiredFrequencySignTasks(): number | undefined {
    return this.desiredFrequencySignTasks;
  }

  getDesiredFrequencySentenceTasks(): number | undefined {
    return this.desiredFrequencySentenceTasks;
  }

  getTryFirstLevel(): number {
    return this.tryFirstLevel ?? 0;
  }

  getIfHardToGuess(): boolean {
    return this.hardToGuess;
  }

  getIfPlentyOfVerticalSpace(): boolean {
    return this.plentyOfVerticalSpace;
  }

  getShorthand(): string {
    return this.shorthand;
  }
}
