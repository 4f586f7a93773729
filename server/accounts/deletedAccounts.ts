import { appendFileSync, existsSync, readFileSync, statSync, truncateSync } from 'node:fs';
import { join } from 'node:path';

/** The ids of deleted accounts, in a file beside the database: restoring a backup must not bring the accounts back. */
export function createDeletedAccounts(dataFolder: string) {
  const file = join(dataFolder, 'deletedAccounts.txt');
  return {
    getAll: (): string[] => (existsSync(file) ? readFileSync(file, 'utf8').split('\n').filter(Boolean) : []),

    /** Removes an account and stores its id. If either fails, as on a full disk, the account stays. */
    add(id: string, remove: () => void): void {
      const size = statSync(file, { throwIfNoEntry: false })?.size ?? 0;
      try {
        appendFileSync(file, `${id}\n`);
        remove();
      } catch (error) {
        if (existsSync(file)) truncateSync(file, size);
        throw error;
      }
    },
  };
}
