import { gState } from '@/state/core/gState';
import { settings } from '@/state/core/settings';

/** Replies that refuse the log-in. */
export type LogInRefusal = 'INCORRECT-AUTH-CODE' | 'NO-AUTH-CODE-TO-MATCH' | 'NO-USER' | 'ALREADY-A-USER';

/** The server's reply to a log-in. The last token is the new one. */
export type LogInReply = LogInRefusal | { tokens: { token: string }[] };

interface LogInRequest {
  firstName: string | null;
  language: string;
  signLanguage: string;
  /** Hours ahead of UTC. */
  timezoneOffset: number;
  authCode?: string;
  email?: string;
  phoneNumber?: string;
}

interface ErrorCodes {
  noEmail: string;
  noPhoneNumber: string;
}

/** Returns the body of a log-in request. Throws an error code without an email address or phone number. */
export function createLogInRequest({ noEmail, noPhoneNumber }: ErrorCodes, authCode?: string): LogInRequest {
  const { nameGivenInAuthFlow, emailGivenInAuthFlow, phoneNumberGivenInAuthFlow } = gState;
  const { language, signLanguage, smsIsDefaultLogin } = settings;
  if (smsIsDefaultLogin && !phoneNumberGivenInAuthFlow) throw new Error(noPhoneNumber);
  if (!smsIsDefaultLogin && !emailGivenInAuthFlow) throw new Error(noEmail);
  return {
    firstName: nameGivenInAuthFlow,
    language,
    signLanguage,
    timezoneOffset: new Date().getTimezoneOffset() / -60,
    ...(authCode !== undefined && { authCode }),
    ...(smsIsDefaultLogin ? { phoneNumber: phoneNumberGivenInAuthFlow! } : { email: emailGivenInAuthFlow! }),
  };
}

/** Returns the token in the reply, or null if it is missing. Throws the code for replies without tokens. */
export function readToken(reply: unknown, codeOfOtherReply: string): string | null {
  const tokens = (reply as { tokens?: unknown } | null)?.tokens;
  if (!Array.isArray(tokens)) throw new Error(codeOfOtherReply);
  const token: unknown = tokens.at(-1)?.token;
  return typeof token === 'string' && token ? token : null;
}
