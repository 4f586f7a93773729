import { randomInt } from 'node:crypto';
import type { Database } from '../database/openDatabase';
import type { Client, RateLimits } from '../requestLimits/createRateLimits';
import type { SendMail } from '../sendMail';
import { getTestCode } from './getTestCode';
import { hashOf } from './hashOf';

const LIFETIME_MS = 10 * 60 * 1000;
const DIGITS = 4;

/** Mails codes with which people prove that an email address is theirs. */
export function createLogInCodes(database: Database, limits: RateLimits, sendMail: SendMail) {
  const findSent = (email: string) =>
    database.get('SELECT hash FROM logInCodes WHERE email = ? AND expiresAtMs >= ?', email, Date.now());

  function getClient(email: string, sender: string): Client {
    const sql = 'SELECT isOwner FROM networks JOIN users ON id = userId WHERE email = ? AND hash = ?';
    const logIn = database.get(sql, email, hashOf(email + sender));
    return { email, sender, isKnown: !!logIn, isOwner: logIn?.isOwner === 1 };
  }

  return {
    /** Mails a code. While a code is valid the same one is sent again, so that either mail can be used. */
    async send(email: string, sender: string): Promise<void> {
      const client = getClient(email, sender);
      const sent = findSent(email);
      // The owner has the valid code in an earlier mail already, even if strangers asked for it
      if (sent && limits.isUsedUp('codes sent', client)) return;
      limits.consume('codes sent', client);
      const code =
        getTestCode(email, sender) ?? (sent && findCode(email, sent.hash)) ?? toCode(randomInt(10 ** DIGITS));
      const now = Date.now();
      database.run('DELETE FROM logInCodes WHERE expiresAtMs < ?', now);
      const sql = 'INSERT OR REPLACE INTO logInCodes VALUES (?, ?, ?)';
      database.run(sql, email, hashOf(email + code), now + LIFETIME_MS);
      await sendMail(
        email,
        `${code} is your access code`,
        `Your access code is ${code}. It is valid for ten minutes.`,
      );
    },

    /** Logs in with the right code, which works once. Returns what is wrong with others. */
    use<Reply>(email: string, code: string, sender: string, logIn: () => Reply) {
      const sent = findSent(email);
      if (!sent) return 'NO-AUTH-CODE-TO-MATCH';
      const client = getClient(email, sender);
      limits.consume('wrong codes', client);
      if (sent.hash !== hashOf(email + code)) return 'INCORRECT-AUTH-CODE';
      database.run('DELETE FROM logInCodes WHERE email = ?', email);
      // Throws when this network has stored too much. Then the code stays, and still counts
      const reply = logIn();
      limits.refund('wrong codes', client);
      limits.refund('codes sent', client);
      return reply;
    },
  };
}

const toCode = (number: number) => String(number).padStart(DIGITS, '0');

/** Finds a code by its hash, by trying all of them: there are only 10,000. */
function findCode(email: string, hash: unknown): string | undefined {
  const codes = Array.from({ length: 10 ** DIGITS }, (_, number) => toCode(number));
  return codes.find((code) => hashOf(email + code) === hash);
}
