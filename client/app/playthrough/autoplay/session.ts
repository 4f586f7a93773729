import { gState } from '@/state/core/gState';
import type { LogPageEntry } from '@/state/core/logToLogPage';

export interface ReportEntry {
  args: unknown[];
  page: string | null;
}

export interface ThrownError {
  message: string;
  stack?: string;
  page?: string;
}

export interface GrandTourStepResult {
  label: string;
  status: 'pending' | 'done' | 'failed' | 'na';
}

/** The record of the latest session of the bots. */
export interface AutoplaySession {
  running: boolean;
  startTime?: number;
  endTime?: number;
  stepCount: number;
  /** The page of each step. */
  pageLog: string[];
  reports: ReportEntry[];
  thrownErrors: ThrownError[];
  completedNormally: boolean;
  grandTourStepResults: GrandTourStepResult[];
  /** Key under which `testHistory` stores the result. */
  testKey?: string;
}

export interface TestResult {
  time: number;
  result: 'success' | 'failed';
}

const createSession = (): AutoplaySession => ({
  running: false,
  stepCount: 0,
  pageLog: [],
  reports: [],
  thrownErrors: [],
  completedNormally: false,
  grandTourStepResults: [],
});

const autoplaySession = createSession();
/** The latest result of each test since launch. */
const testHistory = new Map<string, TestResult>();

export const getSession = () => autoplaySession;
export const getTestHistory = () => testHistory;

export function startSession(testKey?: string): void {
  const startTime = Date.now();
  Object.assign(autoplaySession, createSession(), {
    running: true,
    startTime,
    endTime: undefined,
    testKey: testKey || undefined,
  });
  gState.reportLog = [];
}

export function recordStep(pageName: string): void {
  autoplaySession.stepCount++;
  autoplaySession.pageLog.push(pageName);
}

export function recordThrownError(error: unknown): void {
  const { message, stack } = error instanceof Error ? error : { message: String(error), stack: undefined };
  autoplaySession.thrownErrors.push({ message, stack, page: gState.activePage || undefined });
}

export function endSession(
  completedNormally: boolean,
  reports: ReportEntry[] = gState.reportLog ?? [],
): void {
  const endTime = Date.now();
  Object.assign(autoplaySession, { running: false, endTime, completedNormally, reports: [...reports] });
  const { testKey } = autoplaySession;
  if (testKey) remember(testKey, completedNormally, endTime);
}

export function setGrandTourStepResults(results: GrandTourStepResult[]): void {
  const now = Date.now();
  autoplaySession.grandTourStepResults = results;
  for (const { label, status } of results) {
    if (status === 'done' || status === 'failed') remember(label, status === 'done', now);
  }
}

function remember(testKey: string, isSuccess: boolean, time: number): void {
  testHistory.set(testKey, { time, result: isSuccess ? 'success' : 'failed' });
}

/** Returns the entries of the log page from the session. */
export function getLogsForSession({
  startTime,
  endTime = Number.POSITIVE_INFINITY,
}: AutoplaySession): LogPageEntry[] {
  if (!startTime) return [];
  return (gState.loggingLog as LogPageEntry[]).filter((entry) => {
    const when = Number(entry.when ?? Number.NaN);
    return when >= startTime && when <= endTime;
  });
}
