export type HttpMethod = 'GET' | 'POST' | 'DELETE';

export interface HttpRequest {
  method?: HttpMethod;
  headers?: Record<string, string>;
  /** Sent as JSON. */
  body?: unknown;
  timeoutMs?: number;
  /** A browser goes on with it when its page is closed. */
  outlivesPage?: boolean;
}

/**
 * Every way in which a request can fail. It carries nothing of what was sent, so that it can be logged: neither a
 * token nor an address of a person leaves the device with it.
 */
export class HttpError extends Error {
  override name = 'HttpError';
  constructor(
    message: string,
    /** "ERR_NETWORK", "ECONNABORTED" for a time-out, or "ERR_BAD_RESPONSE". */
    readonly code: string,
    readonly method: HttpMethod,
    /** Without its query. */
    readonly url: string,
    readonly status?: number,
  ) {
    super(message);
  }
}

const DEFAULT_TIMEOUT_MS = 20_000;
/** Browsers refuse longer ones, even while the page is open. */
const LONGEST_TO_OUTLIVE_PAGE = 30_000;

function parseBody(text: string): unknown {
  try {
    return JSON.parse(text);
  } catch {
    return text;
  }
}

/** Sends a request and gives the body of the reply: its JSON value, or its text. Everything but a 2xx status fails. */
export async function request(url: string, options: HttpRequest = {}): Promise<unknown> {
  const { method = 'GET', headers, body, timeoutMs = DEFAULT_TIMEOUT_MS, outlivesPage = false } = options;
  const address = url.split('?')[0]!;
  const text = body === undefined ? undefined : JSON.stringify(body);
  const aborter = new AbortController();
  const timer = setTimeout(() => aborter.abort(), timeoutMs);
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
