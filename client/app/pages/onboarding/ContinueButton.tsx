import type { ReactElement } from 'react';
import { Button } from '@/components/generic/button/Button';

/** Opens the next page of the onboarding. */
export function ContinueButton(): ReactElement {
  return <Button textId="Continue" flowContext="Onboarding-flow continue" setScreenBottomMargin />;
}
