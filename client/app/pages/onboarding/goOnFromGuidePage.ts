import { goFurther } from '@/navFlow/goFurther';
import { goOnInPlan } from '@/pages/finished/onPressContinue';

/** Opens the next page of the flow plan after a lesson, or else of the onboarding. */
export function goOnFromGuidePage(): void {
  if (!goOnInPlan()) goFurther('Onboarding-flow continue');
}
