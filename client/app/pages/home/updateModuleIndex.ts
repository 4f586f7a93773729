import { startTransition } from 'react';
import { notify } from '@/state/core/notify';
import { homePageState } from './homePageState';
import { syncActiveModule } from './hydration/hydration';

/** Makes it the module in view, which the card over the map shows and around which the map is drawn. */
export function updateModuleIndex(index: number): void {
  if (homePageState.suppressModuleIndexNotify || homePageState.activeModuleIndex === index) return;
  homePageState.activeModuleIndex = index;
  // The map goes on scrolling meanwhile
  startTransition(() => notify('Update ModuleCard'));
  syncActiveModule();
}
