/** An error of a failed request, from our HTTP client or a library of the device. */
interface ErrorValue {
  code?: number | string;
  error?: { code?: number | string };
  response?: { status?: number };
  status?: number;
  message?: string;
}

/**
 * Apple's codes (NSURLError): not connected, timed out, connection lost, host not found, can't connect to host, data
 * not allowed.
 */
const APPLE_NETWORK_CODES = [-1009, -1001, -1005, -1003, -1004, -1020];
const NETWORK_TEXTS = [
  'Network Error',
  'Network request failed',
  'Failed to fetch',
  'ERR_NETWORK',
  'Internet connection appears to be offline',
  'offline',
];

function getText(error: unknown): string {
  if (typeof error === 'string') return error;
  try {
    const { message } = error as ErrorValue;
    return typeof message === 'string' ? message : String(error);
  } catch {
    return '';
  }
}

export function isNetworkError(error: unknown): boolean {
  if (!error) throw new Error('01f54dcbc9');
  const { code, error: inner } = error as ErrorValue;
  if (APPLE_NETWORK_CODES.includes((code ?? inner?.code) as number)) return true;
  let text = getText(error);
  if (!text || text === '[object Object]') {
    try {
      text = JSON.stringify(error) ?? text;
    } catch {
      // A value that can't be converted to text is no network error
    }
  }
  return NETWORK_TEXTS.some((part) => text.includes(part));
}

export function isServer5xxError(error: unknown): boolean {
  if (!error) return false;
  const { response, status } = error as ErrorValue;
  const replied = response?.status ?? status;
  if (typeof replied === 'number' && replied >= 500 && replied <= 599) return true;
  return /Request failed with status code 5\d\d/.test(getText(error));
}

export function isTimeoutError(error: unknown): boolean {
  if (!error) return false;
  const { code } = error as ErrorValue;
  return code === 'ECONNABORTED' || code === 'ETIMEDOUT' || getText(error).toLowerCase().includes('timeout');
}

/** Returns whether a part of the web app's code or assets failed to load. */
export function isLatePartError(error: object): boolean {
  return 'name' in error && error.name === 'AsyncRequireError';
}
