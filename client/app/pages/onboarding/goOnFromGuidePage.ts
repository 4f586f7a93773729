import { goFurther } from '@/navFlow/goFurther';
import { gState } from '@/state/core/gState';

/** Along the plan that a finished lesson has made, or else through the onboarding. */
export function goOnFromGuidePage(): void {
  const plan = gState.activeFlowPlan;
  if (plan?.getNextPage()) plan.goNextPage();
  else goFurther('Onboarding-flow continue');
}
