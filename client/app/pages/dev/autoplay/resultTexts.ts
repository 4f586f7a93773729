import type { AutoplaySession, ReportEntry, TestResult, ThrownError } from '@/playthrough/autoplay/session';
import { isRecord } from '@/state/basics/isRecord';

const MINUTE_MS = 60_000;

export function describeDuration({ startTime, endTime }: AutoplaySession): string {
  if (!startTime || !endTime) return '—';
  const seconds = Math.round((endTime - startTime) / 1000);
  return `${Math.floor(seconds / 60)}m ${seconds % 60}s`;
}

/** Returns the result of a test and its age. */
export function describeTestResult({ result, time }: TestResult): string {
  const minutes = Math.max(0, Math.round((Date.now() - time) / MINUTE_MS));
  const age = minutes === 0 ? 'now' : minutes < 60 ? `${minutes}m` : `${Math.floor(minutes / 60)}h`;
  return `${result === 'success' ? '✅' : '❌'} ${age}`;
}

/** Returns the number of steps on each page, the highest first. */
export function countPages(pageLog: string[]): [page: string, count: number][] {
  const counts = new Map<string, number>();
  for (const page of pageLog) counts.set(page, (counts.get(page) ?? 0) + 1);
  return [...counts].sort(([, one], [, other]) => other - one);
}

/** Returns the report's own text, and the message and stack of its error. */
export function getReportTexts({ args }: ReportEntry): {
  message?: string;
  errorMessage?: string;
  stack?: string;
} {
  const message = args.find((arg) => typeof arg === 'string');
  const error = args.find((arg) => isRecord(arg) && arg.message) as Partial<Error> | undefined;
  return { message, errorMessage: error?.message, stack: error?.stack };
}

export function reportToText(entry: ReportEntry): string {
  const { message, errorMessage, stack } = getReportTexts(entry);
  return toLines({ Page: entry.page || '(unknown)', Message: message, Error: errorMessage }, stack);
}

export function errorToText({ page, message, stack }: ThrownError): string {
  return toLines({ Page: page || '(unknown)', Error: message }, stack);
}

function toLines(fields: Record<string, string | undefined>, stack?: string): string {
  const lines = Object.entries(fields).flatMap(([name, text]) => (text ? `${name}: ${text}` : []));
  return [...lines, ...(stack ? ['Stack:', stack] : [])].join('\n');
}

/** Returns the texts as a numbered list. */
export function toCopyText(title: string, texts: string[]): string {
  const entries = texts.map((text, index) => `[${index + 1}]\n${text}`);
  return `=== ${title} (${texts.length}) ===\n\n${entries.join('\n\n---\n\n')}`;
}
