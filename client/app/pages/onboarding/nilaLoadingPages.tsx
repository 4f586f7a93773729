import type { ReactElement } from 'react';
import { goFurther } from '@/navFlow/goFurther';
import { PageSettings } from '@/navFlow/PageSettings';
import type { PageName } from '@/navFlow/pageNames';
import { gState } from '@/state/core/gState';
import type { TextId } from '@/texts/table';
import { Page } from '../Page';
import { NilaLoadingPage } from './NilaLoadingPage';

interface LoadingPageParams {
  capsTextId: TextId;
  textId: TextId;
  autoAdvanceDelayMs: number;
}

const nilaLoadingAllDeafSignersPageParams: LoadingPageParams = {
  capsTextId: 'LOADING...',
  textId: 'Did you know? All of our instructors are native Deaf signers.',
  autoAdvanceDelayMs: 6500,
};

const nilaLoading1MillUsersPageParams: LoadingPageParams = {
  capsTextId: 'COURSE BUILDING...',
  textId: 'Get ready to join the more than *1,000,000 people* who have learned ASL with ASL Ottel!',
  autoAdvanceDelayMs: 5000,
};

/** Creates a page that opens the next one after a delay. */
function createNilaLoadingPage(name: PageName, { autoAdvanceDelayMs, ...texts }: LoadingPageParams) {
  const settings = new PageSettings({});
  return class extends Page {
    private timer?: ReturnType<typeof setTimeout>;

    constructor(props: object) {
      super(props, name, settings);
    }

    extraComponentDidMount(): void {
      this.timer = setTimeout(() => {
        if (gState.activePage === name) goFurther('Onboarding-flow continue');
      }, autoAdvanceDelayMs);
    }

    extraComponentWillUnmount(): void {
      clearTimeout(this.timer);
    }

    render(): ReactElement {
      return <NilaLoadingPage {...texts} />;
    }
  };
}

export const NilaLoadingAllDeafSignersPage = createNilaLoadingPage(
  'NilaLoadingAllDeafSignersPage',
  nilaLoadingAllDeafSignersPageParams,
);
export const NilaLoading1MillUsersPage = createNilaLoadingPage(
  'NilaLoading1MillUsersPage',
  nilaLoading1MillUsersPageParams,
);
