import { notify } from '@/state/core/notify';
import { setFlashMessage } from '@/state/core/setFlashMessage';
import { settings } from '@/state/core/settings';
import { getIfDevUser } from '@/state/devUser/getIfDevUser';
import { loadDevTools } from './loadDevTools';

/** Normalizes a typed command: lower case, without spaces and punctuation. */
export function getNormalizedStr<Text extends string | null | undefined>(text: Text): Text {
  return (text ? text.toLowerCase().replace(/[- .!?'’]/g, '') : text) as Text;
}

/** Runs commands that developers type into the dictionary's search. */
export async function doExtraStuffForDictionary(query: string): Promise<void> {
  if (settings.devModeWord && getNormalizedStr(query) === settings.devModeWord) becomeDevUser();
  if (!getIfDevUser()) return;
  try {
    const { runCommand } = await loadDevTools();
    runCommand(query);
  } catch (error) {
    reportLocal('doExtraStuffForDictionary', error);
  }
}

/** Makes the visitor a developer until the app restarts. */
function becomeDevUser(): void {
  globalThis.devUserOverride = true;
  setFlashMessage('Hello 👨💻', 2500, { makeGreen: true });
  notify('ALL_FIELDS');
}

globalThis.doExtraStuffForDictionary = doExtraStuffForDictionary;
