import { randomBytes, randomUUID } from 'node:crypto';
import type { Call } from '../api';
import type { Database } from '../database/openDatabase';
import { asEmail, asOptionalText, asText, type Fields } from '../input';
import type { RateLimits } from '../requestLimits/createRateLimits';
import type { SendMail } from '../sendMail';
import { createDeletedAccounts } from './deletedAccounts';
import { hashOf } from './hashOf';
import { createLogInCodes } from './logInCodes';

export interface User {
  id: string;
  email: string;
  /** Whether this log-in was by code. Others may be a stranger's, who used the email address of somebody else. */
  isOwner: boolean;
}

/** A log-in ends when it was not used for a year. */
const LOG_IN_MS = 365 * 24 * 60 * 60 * 1000;
/** Disk space of a new log-in, with the account that it may create. */
const BYTES_OF_LOG_IN = 1000;

/** Accounts and log-ins. Tokens are stored hashed. */
export function createAccounts(database: Database, limits: RateLimits, sendMail: SendMail, folder: string) {
  const codes = createLogInCodes(database, limits, sendMail);
  const deletedAccounts = createDeletedAccounts(folder);
  database.transaction(() => deletedAccounts.getAll().forEach(removeUser));

  function findUserId(email: string): string | undefined {
    return database.get('SELECT id FROM users WHERE email = ?', email)?.id as string | undefined;
  }

  function createUser({ firstName }: Fields, email: string): string {
    const id = randomUUID();
    const name = asOptionalText(firstName, 'firstName');
    const sql = 'INSERT INTO users (id, email, firstName, registeredAt) VALUES (?, ?, ?, ?)';
    database.run(sql, id, email, name, new Date().toISOString());
    return id;
  }

  function logIn(email: string, { body, sender }: Call, isOwner: boolean): { tokens: { token: string }[] } {
    limits.consume('bytes stored', { sender }, BYTES_OF_LOG_IN);
    const userId = findUserId(email) ?? createUser(body, email);
    // Log-ins without a code may be a stranger's
    for (const table of isOwner ? ['tokens', 'networks'] : [])
      database.run(`DELETE FROM ${table} WHERE userId = ? AND isOwner = 0`, userId);
    const token = randomBytes(32).toString('base64url');
    const sql = 'INSERT INTO tokens VALUES (?, ?, ?, ?)';
    database.run(sql, hashOf(token), userId, new Date().toISOString(), Number(isOwner));
    const network = hashOf(email + sender);
    database.run('INSERT OR REPLACE INTO networks VALUES (?, ?, ?)', userId, network, Number(isOwner));
    return { tokens: [{ token }] };
  }

  function removeUser(id: string): void {
    database.run('DELETE FROM logs WHERE userId = ?', id);
    database.run('DELETE FROM logInCodes WHERE email = (SELECT email FROM users WHERE id = ?)', id);
    database.run('DELETE FROM users WHERE id = ?', id);
  }

  return {
    /** Returns the user whose token it is. */
    authenticate(token: string): User | null {
      const hash = hashOf(token);
      const sql = 'SELECT users.*, isOwner, createdAt FROM tokens JOIN users ON id = userId WHERE hash = ?';
      const row = database.get(sql, hash);
      const unusedMs = Date.now() - Date.parse(String(row?.createdAt));
      if (!row || unusedMs > LOG_IN_MS) return null;
      if (unusedMs > LOG_IN_MS / 12)
        database.run('UPDATE tokens SET createdAt = ? WHERE hash = ?', new Date().toISOString(), hash);
      return { id: String(row.id), email: String(row.email), isOwner: row.isOwner === 1 };
    },

    hasAccount({ body, sender }: Call): { foundUser: 'YES' | 'NO' } {
      limits.consume('email addresses tried', { sender });
      return { foundUser: findUserId(asEmail(body.email)) ? 'YES' : 'NO' };
    },

    async sendAuthCode({ body, sender }: Call): Promise<string> {
      await codes.send(asEmail(body.email), sender);
      return 'Success';
    },

    /** Logs in the owner of an email address, who alone gets the mailed code. Creates the account if there is none. */
    logInWithAuthCode(call: Call): unknown {
      const email = asEmail(call.body.email);
      const authCode = asText(call.body.authCode, 'authCode');
      const finish = () => logIn(email, call, true);
      return database.transaction(() => codes.use(email, authCode, call.sender, finish));
    },

    /** Creates an account without a code, for new email addresses only. */
    logInWithoutAuthCode(call: Call): unknown {
      const email = asEmail(call.body.email);
      limits.consume('email addresses tried', call);
      if (findUserId(email)) return 'ALREADY-A-USER';
      return database.transaction(() => logIn(email, call, false));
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
      const name = asOptionalText(body.firstName, 'firstName');
      database.run('UPDATE users SET firstName = ? WHERE id = ?', name, user.id);
      return 'Success';
    },

    logOut(_user: User, _body: Fields, { token }: Call): string {
      database.run('DELETE FROM tokens WHERE hash = ?', hashOf(token));
      return 'Success';
    },

    /** Deletes the account with all of its data. */
    deleteAccount({ id }: User): string {
      deletedAccounts.add(id, () => database.transaction(() => removeUser(id)));
      return 'Success';
    },
  };
}
