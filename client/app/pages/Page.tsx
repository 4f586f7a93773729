import type { ComponentType, ReactElement } from 'react';
import { SubComponent } from '@/components/generic/SubComponent';
import { updatePath } from '@/navFlow/address/updatePath';
import { getOnboardingPageSetExclusive } from '@/navFlow/onboardingPages';
import type { PageSettings } from '@/navFlow/PageSettings';
import type { PageName } from '@/navFlow/pageNames';
import { hideSplashScreenWhenReady } from '@/navFlow/start/splash';
import { build } from '@/platform/device/build';
import { enterPage } from '@/platform/touch/announce';
import { abParams } from '@/state/core/abParams';
import { gState } from '@/state/core/gState';
import { notify } from '@/state/core/notify';
import { prodWrap } from '@/state/core/prodWrap';
import type { Topic } from '@/state/core/topics';
import { getPlainText } from '@/texts/getPlainText';

/**
 * The base of every page. Building a page makes its settings the active ones.
 */
export abstract class Page<Props = object, State = object> extends SubComponent<Props, State> {
  private startedOnboarding = false;

  constructor(
    props: Props,
    readonly pageName: PageName,
    pageSettings?: PageSettings,
    subTo?: Topic | Topic[],
  ) {
    super(props);
    if (!pageName && build.isDev) throw new Error('!pageName');
    this.subTo = subTo;
    gState.activePageSettings = pageSettings;
    pageSettings?.onPreMount();
    this.startOnboardingMaybe();
    updatePath();
  }

  /** An onboarding page can also be shown without `goPage`, by a step back. */
  private startOnboardingMaybe(): void {
    if (!abParams.onboarding.useOnboarding || gState.isInOnboarding) return;
    if (!getOnboardingPageSetExclusive().has(this.pageName)) return;
    gState.isInOnboarding = true;
    this.startedOnboarding = true;
  }

  componentDidMount(): void {
    hideSplashScreenWhenReady();
    this.leadToHeading();
    if (this.startedOnboarding) {
      this.startedOnboarding = false;
      // Top bars depend on whether the onboarding has started
      setTimeout(() => prodWrap(() => notify('Page was changed'), 'Page'), 0);
    }
    super.componentDidMount();
  }

  /** Moves the focus to the heading. Pages whose content loads late call this again. */
  protected readonly leadToHeading = () => {
    const settings = gState.activePageSettings;
    enterPage(getPlainText(settings?.getHeaderText() ?? settings?.getTopBarCenterText() ?? ''));
  };
}

/** Creates a page that has nothing but its content. */
export function createPage(name: PageName, settings: PageSettings, Content: ComponentType): ComponentType {
  return class extends Page {
    constructor(props: object) {
      super(props, name, settings);
    }

    render(): ReactElement {
      return <Content />;
    }
  };
}
