import { redactSecrets } from './redactSecrets';
import type { ErrorReportingLibrary, ErrorReportingScope } from './reportProblem';

/** Parts of a DSN: protocol, public key, host with an optional path, project. */
const DSN = /^(https?:\/\/)(\w+)@(.+)\/(\d+)$/;

/** Asks the service not to store the sender's IP address. */
const sdk = { name: 'app', version: '1', settings: { infer_ip: 'never' } };

interface Event extends Record<string, unknown> {
  tags: Record<string, string>;
  extra: Record<string, unknown>;
}

/**
 * Starts error reporting to Sentry. Sends each problem by a single HTTP request, so the app needs no library for it.
 * Problems that can't be sent are dropped.
 */
export function startErrorReporting(dsn: string, release: string): ErrorReportingLibrary {
  const [, protocol, key, host, project] = DSN.exec(dsn) ?? [];
  if (!project) throw new Error('The address of the error-reporting service has another form');
  const url = `${protocol}${host}/api/${project}/envelope/?sentry_version=7&sentry_key=${key}`;
  const createEvent = (): Event => ({ release, sdk, platform: 'javascript', tags: {}, extra: {} });
  let event = createEvent();

  const scope: ErrorReportingScope = {
    setTag: (name, text) => {
      event.tags[name] = text;
    },
    setExtra: (name, value) => {
      event.extra[name] = value;
    },
    setUser: (user) => {
      event.user = user;
    },
    setLevel: (level) => {
      event.level = level;
    },
  };
  return {
    withScope(callback) {
      event = createEvent();
      callback(scope);
      event = createEvent();
    },
    captureMessage(message, level) {
      const header = { event_id: createEventId(), sent_at: new Date().toISOString() };
      const lines = [header, { type: 'event' }, { timestamp: Date.now() / 1000, level, ...event, message }];
      const body = lines.map((line) => redactSecrets(line)).join('\n');
      fetch(url, { method: 'POST', body }).catch(() => {});
    },
  };
}

function createEventId(): string {
  return Array.from({ length: 32 }, () => Math.floor(Math.random() * 16).toString(16)).join('');
}
