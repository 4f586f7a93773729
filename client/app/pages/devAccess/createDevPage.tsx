import type { ReactElement } from 'react';
import { LoadingScreen } from '@/components/generic/LoadingScreen';
import { SubComponent } from '@/components/generic/SubComponent';
import { showPageFailedToLoad } from '@/navFlow/address/linkedPage';
import { goPage } from '@/navFlow/goPage';
import type { PageName } from '@/navFlow/pageNames';
import type { PageComponent } from '../pagesByCategory';
import { type DevTools, loadDevTools } from './loadDevTools';
import { wrapPageWithDevAccessGate } from './wrapPageWithDevAccessGate';

/** Names of developer tools that are pages. */
type DevPageName = Extract<keyof DevTools, PageName>;

/** Creates a page for developers, behind the gate. Loads its code when a developer opens it. */
export function createDevPage(name: DevPageName): PageComponent {
  let LoadedPage: PageComponent | undefined;
  return wrapPageWithDevAccessGate(
    class DevPage extends SubComponent {
      async extraComponentDidMount(): Promise<void> {
        if (LoadedPage) return;
        try {
          LoadedPage = (await loadDevTools())[name];
          if (!this.unmounted) this.forceUpdate();
        } catch (error) {
          console.error(error);
          if (!this.unmounted) leaveUnloadedPage();
        }
      }

      render(): ReactElement {
        return LoadedPage ? <LoadedPage /> : <LoadingScreen />;
      }
    },
  );
}

/** Shows the usual message for a page that can't be loaded, and goes home. */
function leaveUnloadedPage(): void {
  showPageFailedToLoad();
  goPage('HomePage');
}
