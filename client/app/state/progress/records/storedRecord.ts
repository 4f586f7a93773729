import type { UnknownRecord } from '@/state/basics/isRecord';

/** A record as it comes from the store, from the server or from an older app. The class that is built from it checks it. */
export type StoredRecord = UnknownRecord;
