export type HttpMethod = 'GET' | 'POST' | 'DELETE';

export interface HttpRequest {
  method?: HttpMethod;
  headers?: Record<string, string>;
  /** The body, sent as JSON. */
  body?: unknown;
  timeoutMs?: number;
  /** Browsers finish the request even if the page is closed (`keepalive`). */
  outlivesPage?: boolean;
}

/** The error of every failed request. Safe to log: it contains no token and nothing else that was sent. */
export class HttpError extends Error {
  override name = 'HttpError';
  constructor(
    message: string,
    /** "ERR_NETWORK", "ECONNABORTED" for a time-out, or "ERR_BAD_RESPONSE". */
    readonly code: string,
    readonly method: HttpMethod,
    /** The URL without its query. */
    readonly url: string,
    readonly status?: number,
  ) {
    super(message);
  }
}

const DEFAULT_TIMEOUT_MS = 20_000;
/** Upload speed of a slow line: a large body gets more time. */
const BYTES_PER_MS = 10;
/** Maximum body length for `keepalive`: browsers refuse longer ones even while the page is open. */
const LONGEST_TO_OUTLIVE_PAGE = 30_000;

function parseBody(text: string): unknown {
  try {
    return JSON.parse(text);
  } catch {
    return text;
  }
}

/** Sends a request and returns the body of the reply, as parsed JSON or text. Throws unless the status is 2xx. */
export async function request(url: string, options: HttpRequest = {}): Promise<unknown> {
  const { method = 'GET', headers, body, timeoutMs = DEFAULT_TIMEOUT_MS, outlivesPage = false } = options;
  const address = url.split('?')[0]!;
  const text = body === undefined ? undefined : JSON.stringify(body);
  const aborter = new AbortController();
  const timer = setTimeout(() => aborter.abort(), timeoutMs + (text?.length ?? 0) / BYTES_PER_MS);
  try {
    const response = await fetch(url, {
      method,
      headers: text === undefined ? headers : { 'Content-Type': 'application/json', ...headers },
      body: text,
      signal: aborter.signal,
      keepalive: outlivesPage && (text ?? '').length <= LONGEST_TO_OUTLIVE_PAGE,
    });
    const reply = await response.text();
    if (response.ok) return parseBody(reply);
    throw new HttpError(
      `Request failed with status code ${response.status}`,
      'ERR_BAD_RESPONSE',
      method,
      address,
      response.status,
    );
  } catch (error) {
    if (error instanceof HttpError) throw error;
    if (aborter.signal.aborted) {
      throw new HttpError(`timeout of ${timeoutMs}ms exceeded`, 'ECONNABORTED', method, address);
    }
    throw new HttpError('Network Error', 'ERR_NETWORK', method, address);
  } finally {
    clearTimeout(timer);
  }
}
