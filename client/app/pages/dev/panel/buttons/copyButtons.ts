import { copyTextToClipboard } from '@/platform/outside/clipboard';
import { gState } from '@/state/core/gState';
import { setFlashMessage } from '@/state/core/setFlashMessage';
import { buildContextText } from '../buildContextText';
import type { DevButtons } from '../DevButton';

async function copy(text: string, message: string, ms: number): Promise<void> {
  if (await copyTextToClipboard(text)) setFlashMessage(message, ms);
}

export const copyButtons: DevButtons = {
  copyContext: {
    text: 'Copy context',
    onPress: () => copy(buildContextText(), 'Context copied', 2000),
    dontClosePanel: true,
    isCopyButton: true,
  },
  copyCurrentPage: {
    text: 'Copy page-name',
    onPress: () => {
      const { activePage } = gState;
      if (activePage) copy(activePage, `Copied page-name ${activePage}`, 5000);
    },
    dontClosePanel: true,
  },
};
