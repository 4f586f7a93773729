import { type HttpRequest, request } from '@/platform/outside/http';
import { gState } from '@/state/core/gState';
import { getServerRoot } from '@/state/core/serverRoot';
import { rememberLogIn } from '@/state/progress/rememberLogIn';

const TIMEOUT_MS = 10_000;

let latest: Promise<void> = Promise.resolve();

interface Question {
  /** How a failure is reported. */
  label: string;
  path: string;
  /** Called when it is this question's turn, so that what has changed while it waited is in it. */
  getBody?: () => unknown;
  /** Not called after a failure, nor when the learner has logged out meanwhile. */
  onReply?: (reply: unknown) => void;
}

/**
 * Asks for the learner who is logged in, one thing after the other: so the server ends with what was changed last, and
 * no reply is older than a change of this device that the server has taken. Never fails. What somebody without a log-in
 * has changed is sent when they log in.
 */
export function askServerForUser({ label, path, getBody, onReply }: Question): Promise<void> {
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
