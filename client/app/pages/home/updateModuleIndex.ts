import { startTransition } from 'react';
import { notify } from '@/state/core/notify';
import { homePageState } from './homePageState';
import { syncActiveModule } from './hydration/hydration';

/** Sets the active module, which the card above the map shows and around which the map renders. */
export function updateModuleIndex(index: number): void {
  if (homePageState.suppressModuleIndexNotify || homePageState.activeModuleIndex === index) return;
  homePageState.activeModuleIndex = index;
  // A transition, so that the map scrolls on smoothly
  startTransition(() => notify('Update ModuleCard'));
  syncActiveModule();
}
