import { getIfDevUser } from '@/state/devUser/getIfDevUser';
import { redactSecrets } from './redactSecrets';

const FLASH_MESSAGE_MS = 2000;

/** Logs to the console, and keeps the text for the developers' data page. */
export function consoleLog(value: unknown): void {
  const text = redactSecrets(value, 2);
  globalThis.logConsole ??= [];
  globalThis.logConsole.push(text);
  console.log(`📝: ${text}`);
}

/** Logs a minor problem: bots collect it, and developers see a message. */
export function reportLocal(...args: unknown[]): void {
  globalThis.fastTestReports ??= [];
  globalThis.fastTestReports.push(args);
  if (!getIfDevUser()) return;
  const text = redactSecrets(args, 2);
  consoleLog(text);
  globalThis.setFlashMessage?.(text, FLASH_MESSAGE_MS);
}

globalThis.reportLocal = reportLocal;
