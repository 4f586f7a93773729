import type { ReactElement, ReactNode } from 'react';
import { Button } from '@/components/generic/button/Button';
import { Div } from '@/components/generic/Div';
import { TopBar } from '@/components/topBar/TopBar';
import { startAuthProcess } from '@/navFlow/account/startAuthProcess';
import { PageSettings } from '@/navFlow/PageSettings';
import type { PageName } from '@/navFlow/pageNames';
import { gState } from '@/state/core/gState';
import { getIfMayUseDevPages } from '@/state/devUser/getIfDevUser';
import { Page } from '../Page';

/** Renders its children for developers and their colleagues only. */
export function DevAccessGate({ children }: { children?: ReactNode }): ReactNode {
  return getIfMayUseDevPages() ? children : <ClosedGatePage />;
}

const closedGatePageSettings = new PageSettings({});

/** A `Page` of its own, so that the device's back button uses its settings and not those of the previous page. */
class ClosedGatePage extends Page {
  constructor(props: object) {
    super(props, gState.activePage as PageName, closedGatePageSettings);
  }

  render(): ReactElement {
    return (
      <Div makeScreenSize>
        <TopBar />
        <Div flexGrow putContentCenter>
          {gState.authToken ? (
            <Div textId="No access" fontSizeFS={14} />
          ) : (
            <Button textId="Log in" onPress={() => startAuthProcess('LogInPage')} />
          )}
        </Div>
      </Div>
    );
  }
}
