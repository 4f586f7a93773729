import { abParams } from '@/state/core/abParams';
import { notify } from '@/state/core/notify';
import { initAbStuff } from '@/state/experiments/initAbStuff';

/** Assigns the variations of all experiments again, after resetting the onboarding. */
export function resetExperimentVars(): void {
  const { onboarding } = abParams;
  onboarding.flow = onboarding.flow_initial ?? onboarding.flow;
  onboarding.flow_initial = [...onboarding.flow];
  initAbStuff(true);
  notify('ALL_FIELDS');
  globalThis.forceUpdateDevPurposes?.();
  notify('ALL_FIELDS');
}
