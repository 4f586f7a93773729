import type { Module } from '@/state/content/Module';
import { settings } from '@/state/core/settings';
import { getFirstLessonWithNoActivity } from './getFirstLessonWithNoActivity';

export function getIfModuleIsLocked(module: Module): boolean {
  return Boolean(settings.moduleLockingIsActive) && getIfModuleIsLockedByProgress(module);
}

/** Returns whether the module comes after the one with the first untouched lesson. */
export function getIfModuleIsLockedByProgress(module: Module): boolean {
  if (!settings.moduleLockingIsActive || !hasModuleBefore(module)) return false;
  const nextModule = getFirstLessonWithNoActivity()?.getModule();
  return Boolean(nextModule) && module.getIndexInCourse(true) > nextModule!.getIndexInCourse(true);
}

function hasModuleBefore(module: Module): boolean {
  try {
    return Boolean(module.getCourse().getPreviousModule(module));
  } catch {
    // Modules outside of the course aren't locked
    return false;
  }
}
