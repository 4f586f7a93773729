import { appendFileSync, existsSync, readFileSync, statSync, truncateSync } from 'node:fs';
import { join } from 'node:path';

/** The ids of deleted accounts, beside the database: a copy of it that is put back must not bring them back. */
export function createDeletedAccounts(dataFolder: string) {
  const file = join(dataFolder, 'deletedAccounts.txt');
  return {
    getAll: (): string[] => (existsSync(file) ? readFileSync(file, 'utf8').split('\n').filter(Boolean) : []),

    /** Notes the id while the account is removed. When that fails, on a full disk, say, the account stays. */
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
