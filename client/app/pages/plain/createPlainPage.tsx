import type { ReactElement } from 'react';
import { StandarizedPage } from '@/components/generic/StandarizedPage';
import { ButtonSettings } from '@/navFlow/ButtonSettings';
import { PageSettings } from '@/navFlow/PageSettings';
import { Page } from '../Page';
import { type PlainPage, plainPages } from './plainPages';

/** Stands in for a page that is not built yet. */
export function createPlainPage(name: keyof typeof plainPages) {
  const settings = createSettings(plainPages[name]);
  return class extends Page {
    constructor(props: object) {
      super(props, name, settings);
    }

    render(): ReactElement {
      return <StandarizedPage />;
    }
  };
}

function createSettings({ title, illustration, buttons = {}, isTab, ...page }: PlainPage): PageSettings {
  const [button1, button2, button3] = Object.entries(buttons).map(
    ([text, action], index) =>
      new ButtonSettings({
        text,
        textOnly: index > 0,
        ...(typeof action === 'function' ? { onPress: action } : { goTo: action }),
      }),
  );
  return new PageSettings({
    topBar: isTab ? undefined : { showExitIcon: !!page.onPressExitIcon },
    backgroundColor: '#FBFBFB',
    headerText: title,
    mainIllustrationId: illustration ?? 'Illustration_Dog_Neutral',
    mainIllustrationSF: 0.6,
    button1,
    button2,
    button3,
    ...page,
  });
}
