import type { ReactElement } from 'react';
import { View } from 'react-native';
import type { ButtonSettings } from '@/navFlow/ButtonSettings';
import { gState } from '@/state/core/gState';
import { Button } from './Button';
import { BySigningUpInfo } from './BySigningUpInfo';
import { distanceBetweenTwoButtons, distanceButtonsToScreenBottom } from './buttonMeasures';

/** The buttons of the active page's `PageSettings`, with the checkbox for the terms where needed. */
export function ButtonSection(): ReactElement {
  const settings = gState.activePageSettings!;
  const showsTerms = settings.getIfToShowBySigningUpInfo();
  const buttons = [settings.getButton1(), settings.getButton2(), settings.getButton3()].filter(
    (button): button is ButtonSettings => !!button,
  );
  return (
    <View>
      <View style={{ marginBottom: showsTerms ? 0 : distanceButtonsToScreenBottom() }}>
        {buttons.map((button, index) => (
          <Button
            key={button.getTextId() ?? button.getText()}
            text={button.getText()}
            textId={button.getTextId()}
            onPress={button.getOnPress()}
            goTo={button.getGoTo()}
            showTextOnly={button.getIfTextOnly()}
            subTo={button.getSubToParam()}
            inactive={button.getIfInactive()}
            allowPressWhenInactive={button.getAllowPressWhenInactive()}
            makeOrange={button.getIfToMakeOrange()}
            makeBlue={button.getIfToMakeBlue()}
            makeYellow={button.getIfToMakeYellow()}
            marginTop={index > 0 ? distanceBetweenTwoButtons() : 0}
          />
        ))}
      </View>
      {showsTerms && <BySigningUpInfo />}
    </View>
  );
}
