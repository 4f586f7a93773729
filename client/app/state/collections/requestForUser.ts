import { type HttpRequest, request } from '@/platform/outside/http';
import { gState } from '@/state/core/gState';
import { getServerRoot } from '@/state/core/serverRoot';
import { rememberLogIn } from '@/state/progress/rememberLogIn';

const TIMEOUT_MS = 10_000;

let latest: Promise<void> = Promise.resolve();

interface UserRequest {
  /** Label for error reports. */
  label: string;
  path: string;
  /** Called when the request is sent, so that it includes changes made while it was queued. */
  getBody?: () => unknown;
  /** Called with the reply, unless the request failed or the learner has logged out. */
  onReply?: (reply: unknown) => void;
}

/**
 * Queues a request for the logged-in learner. Requests run one at a time, so that the server ends with the latest
 * change, and no reply is older than a change that it has received. Reports errors instead of throwing. Does nothing
 * without a log-in.
 */
export function requestForUser({ label, path, getBody, onReply }: UserRequest): Promise<void> {
  if (!gState.authToken) return latest;
  const logInHolds = rememberLogIn();
  const options: HttpRequest = {
    method: 'POST',
    headers: { 'x-auth': gState.authToken },
    timeoutMs: TIMEOUT_MS,
  };
  latest = latest.then(async () => {
    if (!logInHolds()) return;
    try {
      const reply = await request(getServerRoot() + path, { ...options, body: getBody?.() });
      if (logInHolds()) onReply?.(reply);
    } catch (error) {
      report(label, error);
    }
  });
  return latest;
}
