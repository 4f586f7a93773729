import { Share } from 'react-native';
import { build } from '@/platform/device/build';

export interface ThingToShare {
  message: string;
  title?: string;
  url?: string;
}

/** "copied" if the device can't share: the text is in the clipboard, and the caller must say so. */
export type ShareOutcome = 'shared' | 'dismissed' | 'copied' | 'failed';

/** Opens the device's share sheet. Never rejects. */
export async function share({ message, title, url }: ThingToShare): Promise<ShareOutcome> {
  try {
    // Android shares text only.
    const text = url && !message.includes(url) ? `${message}\n${url}` : message;
    const content = build.isAndroid ? { message: text } : { message, url };
    const { action } = await Share.share({ title, ...content }, { subject: title });
    return action === Share.dismissedAction ? 'dismissed' : 'shared';
  } catch {
    return 'failed';
  }
}
