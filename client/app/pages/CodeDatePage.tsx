import { Div } from '@/components/generic/Div';
import { PageSettings } from '@/navFlow/PageSettings';
import { settings } from '@/state/core/settings';
import { createPage } from './Page';

/** Shows the build time, for scripts: "Thu, 01 Jan 1970 00:00:00 GMT". */
export const CodeDatePage = createPage('CodeDatePage', new PageSettings({}), () => (
  <Div makeScreenSize putContentCenter text={settings.codeDateObj.toUTCString()} />
));
