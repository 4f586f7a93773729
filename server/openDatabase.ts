import { join } from 'node:path';
import type { SQLiteValue, Statement } from 'node-sqlite3-wasm';
import { takeFolder } from './takeFolder';

// Its names can't be imported, because Node does not find them in the minified file
const { Database: Sqlite }: typeof import('node-sqlite3-wasm') = require('node-sqlite3-wasm');

const schema = `
  CREATE TABLE IF NOT EXISTS users (
    id TEXT PRIMARY KEY, email TEXT NOT NULL UNIQUE, firstName TEXT, language TEXT, signLanguage TEXT,
    timezoneOffset REAL, registeredAt TEXT NOT NULL);
  CREATE TABLE IF NOT EXISTS tokens (
    hash TEXT PRIMARY KEY, userId TEXT NOT NULL REFERENCES users ON DELETE CASCADE, createdAt TEXT NOT NULL);
  CREATE TABLE IF NOT EXISTS authCodes (
    email TEXT PRIMARY KEY, hash TEXT NOT NULL, expiresAtMs INTEGER NOT NULL, triesLeft INTEGER NOT NULL);
  CREATE TABLE IF NOT EXISTS objects (
    userId TEXT NOT NULL REFERENCES users ON DELETE CASCADE, id TEXT NOT NULL, json TEXT NOT NULL,
    PRIMARY KEY (userId, id)) WITHOUT ROWID;
  CREATE TABLE IF NOT EXISTS activities (
    userId TEXT NOT NULL REFERENCES users ON DELETE CASCADE, kind TEXT NOT NULL, lessonId TEXT NOT NULL,
    at TEXT NOT NULL, score REAL, PRIMARY KEY (userId, kind, lessonId, at)) WITHOUT ROWID;
  CREATE TABLE IF NOT EXISTS collections (
    id TEXT PRIMARY KEY, ownerId TEXT NOT NULL REFERENCES users ON DELETE CASCADE, isPublic INTEGER NOT NULL,
    title TEXT NOT NULL, lastUpdateMs INTEGER NOT NULL, json TEXT NOT NULL);
  CREATE TABLE IF NOT EXISTS favourites (
    userId TEXT NOT NULL REFERENCES users ON DELETE CASCADE, slug TEXT NOT NULL, addedAtMs INTEGER NOT NULL,
    PRIMARY KEY (userId, slug)) WITHOUT ROWID;
  CREATE TABLE IF NOT EXISTS logs (id INTEGER PRIMARY KEY, at TEXT NOT NULL, userId TEXT, header TEXT, text TEXT NOT NULL);
`;

export type SqlRow = Record<string, SQLiteValue>;

/** The server's database: one SQLite file. What a transaction has returned from is on the disk. */
export interface Database {
  all(sql: string, ...values: SQLiteValue[]): SqlRow[];
  get(sql: string, ...values: SQLiteValue[]): SqlRow | null;
  run(sql: string, ...values: SQLiteValue[]): number;
  /** All or nothing. */
  transaction<Result>(step: () => Result): Result;
  close(): void;
}

export function openDatabase(folder: string): Database {
  const leaveFolder = takeFolder(folder);
  const sqlite = new Sqlite(join(folder, 'app.db'));
  // This build of SQLite can't roll back what a killed server had begun. With a write-ahead log there is nothing to roll back
  sqlite.exec('PRAGMA locking_mode = EXCLUSIVE; PRAGMA journal_mode = WAL');
  sqlite.exec(schema);
  const statements = new Map<string, Statement>();
  const prepare = (sql: string): Statement => {
    const known = statements.get(sql);
    if (known) return known;
    const statement = sqlite.prepare(sql);
    statements.set(sql, statement);
    return statement;
  };
  return {
    all: (sql, ...values) => prepare(sql).all(values) as SqlRow[],
    // Reads all rows, so that the statement holds no lock afterwards
    get: (sql, ...values) => (prepare(sql).all(values)[0] as SqlRow) ?? null,
    run: (sql, ...values) => prepare(sql).run(values).changes,
    transaction(step) {
      if (sqlite.inTransaction) return step();
      sqlite.exec('BEGIN IMMEDIATE');
      try {
        const result = step();
        sqlite.exec('COMMIT');
        return result;
      } catch (error) {
        if (sqlite.inTransaction) sqlite.exec('ROLLBACK');
        throw error;
      }
    },
    close() {
      for (const statement of statements.values()) statement.finalize();
      sqlite.close();
      leaveFolder();
    },
  };
}
