import { type ReactNode, useState } from 'react';
import { Button } from '@/components/generic/button/Button';
import { Div } from '@/components/generic/Div';
import { cw, screenWidth_native } from '@/layout/units';
import { collectionPageParams } from '@/pages/collections/CollectionPage/collectionPageParams';
import { phoneBrowser } from '@/platform/device/phoneBrowser';
import { openUrl } from '@/platform/outside/openUrl';
import { gState } from '@/state/core/gState';
import { settings } from '@/state/core/settings';
import { trans } from '@/texts/trans';

const APP_SCHEME = 'aslottel';

const params = collectionPageParams.appRecommendThingie;

/** A closable banner over the bottom bar that offers the app. */
export function AppReccomendThingie(): ReactNode {
  const [isClosed, setIsClosed] = useState(false);
  if (isClosed || !getIfRecommendApp_native()) return null;
  return (
    <Div
      {...params.box}
      position="absolute"
      heightCW={params.heightCW}
      widthNum={screenWidth_native() - 2 * cw(params.marginSidesCW)}
      extraStyleParams={{ bottom: cw(params.extraLiftCW) }}
      flexDirection="row"
      alignItems="center"
      justifyContent="space-between"
    >
      <Div sizeCW={params.iconSizeCW} />
      <Div flexDirection="row" gapCW={params.gapButtonsCW}>
        <Button textId="Download app" {...params.button} onPress={openAppStore_native} />
        <Button
          textId="Open in app"
          {...params.button}
          onPress={() => tryAppOpen_native(gState.activeCollection!.getId())}
        />
      </Div>
      <Div
        sourceId="TopBar_ExitIcon"
        sizeCW={params.iconSizeCW}
        marginTopCW={params.closeIconTopCW}
        hitSlop={12}
        alignItems="center"
        aria-label={trans('Close')}
        extraStyleParams={{ alignSelf: 'flex-start' }}
        onPress={() => setIsClosed(true)}
      />
    </Div>
  );
}

function getStoreUrl(): string {
  return (phoneBrowser === 'ios' ? settings.appStoreUrl : settings.playStoreUrl) ?? '';
}

/** Returns whether to offer the app: to visitors who opened a link in the browser of a phone that has an app. */
function getIfRecommendApp_native(): boolean {
  return phoneBrowser !== null && gState.pageHistory.length <= 1 && getStoreUrl() !== '';
}

function openAppStore_native(): void {
  openUrl(getStoreUrl());
}

function tryAppOpen_native(collectionId: string): void {
  openUrl(`${APP_SCHEME}://collection/${encodeURIComponent(collectionId)}`);
}
