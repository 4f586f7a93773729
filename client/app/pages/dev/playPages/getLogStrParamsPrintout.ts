import { getLogStrParams } from '@/state/logging/getLogStrParams';

/** What an error report would tell of the running app, as one text. */
export function getLogStrParamsPrintout(): string {
  return Object.entries(getLogStrParams())
    .map(([name, value]) => `=== ${name} ===\n\n${value}\n\n\n`)
    .join('');
}
globalThis.getLogStrParamsPrintout = getLogStrParamsPrintout;
