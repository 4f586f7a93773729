import { createHash, randomBytes, randomInt, randomUUID } from 'node:crypto';
import { asEmail, asOptionalText, type Fields } from './input';
import type { Database } from './openDatabase';
import { Refusal } from './Refusal';
import type { SendMail } from './sendMail';

const CODE_LIFETIME_MS = 10 * 60 * 1000;
const TRIES_PER_CODE = 5;
/** With more codes, somebody could go on guessing. */
const CODES_PER_HOUR = 12;
const HOUR_MS = 60 * 60 * 1000;

export interface User {
  id: string;
  email: string;
}

function hashOf(secret: string): string {
  return createHash('sha256').update(secret).digest('hex');
}

/** Who is who: accounts, log-in codes and tokens. Codes and tokens are stored hashed. */
export function createAccounts(database: Database, sendMail: SendMail) {
  const codesSentMs = new Map<string, number[]>();

  function findUser(email: string): User | null {
    return database.get('SELECT id, email FROM users WHERE email = ?', email) as User | null;
  }

  function createUser(email: string, { firstName, language, signLanguage, timezoneOffset }: Fields): User {
    const id = randomUUID();
    database.run(
      'INSERT INTO users VALUES (?, ?, ?, ?, ?, ?, ?)',
      id,
      email,
      asOptionalText(firstName, 'firstName'),
      asOptionalText(language, 'language'),
      asOptionalText(signLanguage, 'signLanguage'),
      typeof timezoneOffset === 'number' ? timezoneOffset : null,
      new Date().toISOString(),
    );
    return { id, email };
  }

  function logIn(user: User): { tokens: { token: string }[] } {
    const token = randomBytes(32).toString('base64url');
    database.run('INSERT INTO tokens VALUES (?, ?, ?)', hashOf(token), user.id, new Date().toISOString());
    return { tokens: [{ token }] };
  }

  function refuseTooManyCodes(email: string): void {
    const now = Date.now();
    const recent = (codesSentMs.get(email) ?? []).filter((sentMs) => now - sentMs < HOUR_MS);
    if (recent.length >= CODES_PER_HOUR)
      throw new Refusal(429, 'Too many codes for this address; try again later');
    codesSentMs.set(email, [...recent, now]);
  }

  return {
    /** The user whose token it is. */
    authenticate(token: string): User | null {
      return database.get(
        'SELECT users.id, users.email FROM tokens JOIN users ON users.id = tokens.userId WHERE hash = ?',
        hashOf(token),
      ) as User | null;
    },

    hasAccount: (body: Fields) => ({ foundUser: findUser(asEmail(body.email)) ? 'YES' : 'NO' }),

    async sendAuthCode(body: Fields): Promise<string> {
      const email = asEmail(body.email);
      refuseTooManyCodes(email);
      const code = String(randomInt(10_000)).padStart(4, '0');
      database.run('DELETE FROM authCodes WHERE expiresAtMs < ?', Date.now());
      database.run(
        'INSERT OR REPLACE INTO authCodes VALUES (?, ?, ?, ?)',
        email,
        hashOf(email + code),
        Date.now() + CODE_LIFETIME_MS,
        TRIES_PER_CODE,
      );
      await sendMail(
        email,
        `${code} is your access code`,
        `Your access code is ${code}. It is valid for ten minutes.`,
      );
      return 'Success';
    },

    /** The first log-in of an address creates its account: whoever reads its mail owns it. */
    logInWithAuthCode(body: Fields): unknown {
      const email = asEmail(body.email);
      const sent = database.get('SELECT * FROM authCodes WHERE email = ?', email);
      if (!sent || Number(sent.expiresAtMs) < Date.now() || Number(sent.triesLeft) <= 0) {
        return 'NO-AUTH-CODE-TO-MATCH';
      }
      if (sent.hash !== hashOf(email + String(body.authCode))) {
        database.run('UPDATE authCodes SET triesLeft = triesLeft - 1 WHERE email = ?', email);
        return 'INCORRECT-AUTH-CODE';
      }
      return database.transaction(() => {
        database.run('DELETE FROM authCodes WHERE email = ?', email);
        return logIn(findUser(email) ?? createUser(email, body));
      });
    },

    /** For new addresses only. */
    logInWithoutAuthCode(body: Fields): unknown {
      const email = asEmail(body.email);
      return database.transaction(() =>
        findUser(email) ? 'ALREADY-A-USER' : logIn(createUser(email, body)),
      );
    },

    getUserInfo(user: User) {
      const stored = database.get('SELECT * FROM users WHERE id = ?', user.id)!;
      return {
        userId: stored.id,
        nameOfUser: stored.firstName,
        email: stored.email,
        phoneNumber: null,
        registeredAt: stored.registeredAt,
        sendNotifications: true,
        sendEmails: true,
      };
    },

    specifyName(user: User, body: Fields): string {
      database.run(
        'UPDATE users SET firstName = ? WHERE id = ?',
        asOptionalText(body.firstName, 'firstName'),
        user.id,
      );
      return 'Success';
    },

    logOut(token: string): string {
      database.run('DELETE FROM tokens WHERE hash = ?', hashOf(token));
      return 'Success';
    },

    /** Everything that is the user's goes with the account. */
    deleteAccount(user: User): string {
      database.transaction(() => {
        database.run('DELETE FROM logs WHERE userId = ?', user.id);
        database.run('DELETE FROM authCodes WHERE email = ?', user.email);
        database.run('DELETE FROM users WHERE id = ?', user.id);
      });
      return 'Success';
    },
  };
}
