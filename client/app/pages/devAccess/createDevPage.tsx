import { Component, type ReactElement } from 'react';
import { LoadingScreen } from '@/components/generic/LoadingScreen';
import { goPage } from '@/navFlow/goPage';
import { tellThatPageFailedToLoad } from '@/navFlow/linkedPage';
import type { PageComponent } from '../pagesByCategory';
import { wrapPageWithDevAccessGate } from './wrapPageWithDevAccessGate';

type LoadPage = () => Promise<{ default: PageComponent }>;

/** A page of the makers, behind their gate. Its code is fetched when one of them opens it, and by nobody else. */
export function createDevPage(load: LoadPage): PageComponent {
  let LoadedPage: PageComponent | undefined;
  return wrapPageWithDevAccessGate(
    class DevPage extends Component {
      private isLeft = false;

      async componentDidMount(): Promise<void> {
        if (LoadedPage) return;
        try {
          LoadedPage = (await load()).default;
          if (!this.isLeft) this.forceUpdate();
        } catch (error) {
          console.error(error);
          if (!this.isLeft) leaveUnloadedPage();
        }
      }

      componentWillUnmount(): void {
        this.isLeft = true;
      }

      render(): ReactElement {
        return LoadedPage ? <LoadedPage /> : <LoadingScreen />;
      }
    },
  );
}

/** As with every page that could not be loaded. */
function leaveUnloadedPage(): void {
  tellThatPageFailedToLoad();
  goPage('HomePage');
}
