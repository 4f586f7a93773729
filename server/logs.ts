import type { Call } from './api';
import type { Database } from './database/openDatabase';
import { asOptionalText, asText } from './input';
import type { RateLimits } from './requestLimits/createRateLimits';

const LIFETIME_MS = 365 * 24 * 60 * 60 * 1000;

/** Stores problem reports of learners, which `readReports` shows, and errors that apps send by themselves. */
export function createLogs(database: Database, limits: RateLimits) {
  return {
    add({ user, body, sender }: Call): string {
      // Removes control characters: null ends a text in SQLite, others can be terminal commands
      const text = asText(body.stringifiedParams, 'stringifiedParams', 200_000).replace(/[^\P{Cc}\n]/gu, '');
      const header = asOptionalText(body.emailHeader, 'emailHeader', 1000);
      const now = Date.now();
      database.transaction(() => {
        const sql = 'INSERT INTO logs VALUES (NULL, ?, ?, ?, ?) RETURNING isReport';
        const row = database.get(sql, new Date(now).toISOString(), user?.id ?? null, header, text);
        limits.consume(row?.isReport ? 'reports sent' : 'errors sent', { sender });
        limits.consume('bytes stored', { sender }, Buffer.byteLength(text));
        const oldest = 'SELECT id, at FROM logs ORDER BY id LIMIT 10';
        database.run(
          `DELETE FROM logs WHERE id IN (SELECT id FROM (${oldest}) WHERE at < ?)`,
          new Date(now - LIFETIME_MS).toISOString(),
        );
      });
      return 'Success';
    },
  };
}
