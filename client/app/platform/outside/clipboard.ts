import * as Clipboard from 'expo-clipboard';

/** Copies a text. Returns whether it worked: browsers can forbid it. */
export async function copyTextToClipboard(text: string): Promise<boolean> {
  try {
    return await Clipboard.setStringAsync(text);
  } catch {
    return false;
  }
}
