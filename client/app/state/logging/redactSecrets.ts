import { getLogStr } from './getLogStr';

/** Description of an error in a report. Leaves out the failed request, which can contain tokens or email addresses. */
export interface ErrorDescription {
  name?: string;
  message?: string;
  code?: string | number;
  status?: number;
  method?: string;
  /** The URL without its query. */
  url?: string;
}

type Fields = Record<string, unknown>;

/** Names of fields that hold credentials or API keys. */
const PRIVATE_FIELDS =
  /^(x-auth|authorization|cookie|password|pin|devModeWord|adjustEvents)$|(tokens?|auth_?code|invite_?code|api_?key|dsn|log_?in_?(pin|code))$/i;

/** Returns "(hidden)" for secrets, else the value. Call it for every field that is shown, copied or sent. */
export function hideIfPrivate(field: unknown, value: unknown): unknown {
  return PRIVATE_FIELDS.test(String(field)) && value ? '(hidden)' : value;
}

function isRecord(value: unknown): value is Fields {
  return typeof value === 'object' && value !== null;
}

const REQUEST_FIELDS = ['request', 'response', 'config', 'headers'];

/** Returns whether the value is an error, or has a request or a response. */
export function isErrorLike(value: unknown): value is Fields {
  return value instanceof Error || (isRecord(value) && REQUEST_FIELDS.some((field) => field in value));
}

/** Returns whether to write only a description of the value: for errors, requests and responses. */
function getIfToDescribe(value: unknown): boolean {
  return value instanceof Error || (isRecord(value) && ('headers' in value || 'responseURL' in value));
}

function withoutQuery(address: string): string {
  return address.split(/[?#]/)[0]!;
}

const QUERY_OF_ADDRESS = /(https?:\/\/[^\s?#"')]+)[?#][^\s"')]*/g;
const EMAIL_ADDRESS = /[\w.+-]+(@|%40)[\w-]+(\.[\w-]+)*\.[a-z]{2,}/gi;

/** Removes email addresses and the queries of URLs, which messages of errors may quote. */
export function withoutPrivateParts(text: string): string {
  return text.replace(QUERY_OF_ADDRESS, '$1').replace(EMAIL_ADDRESS, '(e-mail)');
}

/** Returns the URL of a failed request without its query. HTTP clients store it in different fields. */
export function getFailedUrl(error: unknown): string | undefined {
  if (!isRecord(error)) return undefined;
  const { config, request, response } = error as Record<string, Fields | undefined>;
  const candidates = [
    error.url,
    config?.url,
    request?.responseURL,
    (response?.config as Fields | undefined)?.url,
  ];
  const url = candidates.find((candidate) => typeof candidate === 'string' && candidate);
  return url ? withoutQuery(url as string) : undefined;
}

function describeError(error: unknown): ErrorDescription {
  if (!isRecord(error)) return { message: String(error) };
  const { name, message, code, status, method, response, config } = error as Fields & {
    response?: Fields;
    config?: Fields;
  };
  const description = {
    name,
    message,
    code,
    status: status ?? response?.status,
    method: method ?? config?.method,
    url: getFailedUrl(error),
  };
  return Object.fromEntries(
    Object.entries(description).filter(([, value]) => typeof value === 'string' || typeof value === 'number'),
  );
}

/** Maximum nesting of class instances. A deeper one would include the whole course. */
const MAX_DEPTH = 1;

function toPlain(value: unknown, seen: Set<unknown>, depth: number): unknown {
  if (getIfToDescribe(value)) return describeError(value);
  if (typeof value === 'bigint' || typeof value === 'function' || typeof value === 'symbol')
    return String(value);
  if (!isRecord(value)) return value;
  if (value instanceof Date) return Number.isNaN(Number(value)) ? null : value.toISOString();
  const isPlainData = Array.isArray(value) || Object.getPrototypeOf(value) === Object.prototype;
  if (seen.has(value) || depth > MAX_DEPTH)
    return (!isPlainData && value.objectType && getLogStr(value)) || '(…)';
  seen.add(value);
  const innerDepth = isPlainData ? depth : depth + 1;
  const plain =
    Array.isArray(value) || value instanceof Set
      ? [...value].map((member) => toPlain(member, seen, innerDepth))
      : toPlainFields(value, seen, innerDepth);
  // Plain data can occur several times; only cycles are cut
  if (isPlainData) seen.delete(value);
  return plain;
}

function toPlainFields(record: Fields, seen: Set<unknown>, depth: number): Fields {
  const fields = record instanceof Map ? [...record] : Object.entries(record);
  return Object.fromEntries(
    fields.map(([field, inner]) => [field, toPlain(hideIfPrivate(field, inner), seen, depth)]),
  );
}

/**
 * Returns any value as JSON, without secrets. Cuts cycles and describes errors. Returns texts unchanged. Never throws.
 */
export function redactSecrets(value: unknown, indent = 0): string {
  if (typeof value === 'string') return value;
  try {
    return JSON.stringify(toPlain(value, new Set(), 0), null, indent) ?? String(value);
  } catch (error) {
    return `(not writable: ${error instanceof Error ? error.message : error})`;
  }
}
