import { type LogObj, logToServer } from '@/state/logging/logToServer';
import { getIfSavingIsOff } from '@/state/progress/getIfSavingIsOff';
import { getItem, setItem } from '@/state/storage/keyValueStore';
import { getRandomString } from './getRandomString';

const STORAGE_KEY = 'unsentProblemReports';
const MAX_KEPT = 20;

let isSending = false;

/** What a learner reports stays on the device until the server has taken it. A log-out removes it. */
export async function sendProblemReport(report: LogObj): Promise<void> {
  try {
    storeWaiting({ ...readWaiting(), [`${Date.now()}_${getRandomString()}`]: report });
  } catch {
    // The device is full
    await logToServer(report);
  }
  await sendWaitingProblemReports();
}

/** Tries each report once, also those that come meanwhile. */
export async function sendWaitingProblemReports(): Promise<void> {
  if (isSending || getIfSavingIsOff()) return;
  isSending = true;
  const tried = new Set<string>();
  const getNext = () => Object.entries(readWaiting()).find(([key]) => !tried.has(key));
  try {
    for (let next = getNext(); next; next = getNext()) {
      const [key, report] = next;
      tried.add(key);
      if (await logToServer(report)) forget(key);
    }
  } catch (error) {
    reportLocal('sendWaitingProblemReports', error);
  } finally {
    isSending = false;
  }
}

function forget(key: string): void {
  const { [key]: _sent, ...others } = readWaiting();
  storeWaiting(others);
}

function readWaiting(): Record<string, LogObj> {
  try {
    return JSON.parse(getItem(STORAGE_KEY) ?? '{}');
  } catch {
    return {};
  }
}

function storeWaiting(reports: Record<string, LogObj>): void {
  setItem(STORAGE_KEY, JSON.stringify(Object.fromEntries(Object.entries(reports).slice(-MAX_KEPT))));
}
