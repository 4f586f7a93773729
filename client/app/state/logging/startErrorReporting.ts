import { redactSecrets } from './redactSecrets';
import type { ErrorReportingLibrary, ErrorReportingScope } from './reportProblem';

/** Protocol, public key, host (with a path, where there is one) and project of the service's address. */
const DSN = /^(https?:\/\/)(\w+)@(.+)\/(\d+)$/;

/** Asks the service not to note the network address that a report comes from. */
const sdk = { name: 'app', version: '1', settings: { infer_ip: 'never' } };

interface Event extends Record<string, unknown> {
  tags: Record<string, string>;
  extra: Record<string, unknown>;
}

/**
 * Connects the error-reporting service (Sentry). It takes one small request for a problem, so the app carries no library
 * for it, and nothing is sent but what `reportProblem` gives. A problem that can't be sent is dropped.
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
