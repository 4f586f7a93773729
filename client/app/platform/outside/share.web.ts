import { copyTextToClipboard } from './clipboard';
import type { ShareOutcome, ThingToShare } from './share';

export async function share({ message, title, url }: ThingToShare): Promise<ShareOutcome> {
  if (!navigator.share) {
    const text = [message, url].filter(Boolean).join('\n');
    return (await copyTextToClipboard(text)) ? 'copied' : 'failed';
  }
  try {
    await navigator.share({ text: message, title, url });
    return 'shared';
  } catch (error) {
    return (error as Error).name === 'AbortError' ? 'dismissed' : 'failed';
  }
}
