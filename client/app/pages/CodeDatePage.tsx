import type { ReactElement } from 'react';
import { Div } from '@/components/generic/Div';
import { PageSettings } from '@/navFlow/PageSettings';
import { settings } from '@/state/core/settings';
import { Page } from './Page';

/** Tells scripts which build they are talking to: "Thu, 01 Jan 1970 00:00:00 GMT". */
export class CodeDatePage extends Page {
  constructor(props: object) {
    super(props, 'CodeDatePage', new PageSettings({}));
  }

  render(): ReactElement {
    return <Div makeScreenSize putContentCenter text={settings.codeDateObj.toUTCString()} />;
  }
}
