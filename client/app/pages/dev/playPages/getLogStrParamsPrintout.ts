import { getLogStrParams } from '@/state/logging/getLogStrParams';

/** Returns the snapshot of the app that error reports carry, as text. */
export function getLogStrParamsPrintout(): string {
  return Object.entries(getLogStrParams())
    .map(([name, value]) => `=== ${name} ===\n\n${value}\n\n\n`)
    .join('');
}
globalThis.getLogStrParamsPrintout = getLogStrParamsPrintout;
