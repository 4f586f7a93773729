import type { UnknownRecord } from '@/state/basics/isRecord';

/** An unchecked record from the store, the server or an older app. The class created from it checks it. */
export type StoredRecord = UnknownRecord;
