import { getCourse } from './getCourse';
import type { Module } from './Module';

/** The modules that the learner can take, in course order. */
export function getModules(): Module[] {
  return getCourse().getModules();
}

/** From 1. -1 for a module that can't be taken. */
export function getModuleIndex(module: Module): number {
  const index = getModules().indexOf(module);
  return index < 0 ? -1 : index + 1;
}
