import { devParams } from '@/state/core/devParams';
import { getDevScenarioViewPropsFromId } from './devScenarioCatalog';

/** Sets up the scene with this id. Returns whether there is one. */
export function runDevScenarioById(id?: string | null): boolean {
  const scenario = getDevScenarioViewPropsFromId(id);
  scenario?.fun?.();
  return Boolean(scenario);
}

/** Sets up the scene of `devSetupId` again, after its task was left. */
export function runDevPageSetup(): void {
  const { devSetupId } = devParams;
  if (devSetupId && !runDevScenarioById(devSetupId)) {
    console.warn(`No dev scenario found for id: ${devSetupId}`);
  }
}
