import { ensureDateClass } from '@/state/time/time';
import type { StoredRecord } from './storedRecord';

const MS_PER_HOUR = 3_600_000;

/** A reminder on the device. Reminders of the past weeks are kept, and count as sent. */
export class Notification {
  readonly type: string;
  readonly header: string;
  readonly subHeader: string;
  readonly when: Date;

  constructor({ type, header, subHeader, when }: StoredRecord) {
    if (!type) throw new Error('094c7dd8a4');
    if (!header) throw new Error('b37057776d');
    if (!subHeader) throw new Error('951b8cb01a');
    if (!when) throw new Error('71887d8a1a');
    this.type = type;
    this.header = header;
    this.subHeader = subHeader;
    this.when = ensureDateClass(when);
  }

  getWhen(): Date {
    return this.when;
  }

  getType(): string {
    return this.type;
  }

  getHeader(): string {
    return this.header;
  }

  getSubHeader(): string {
    return this.subHeader;
  }

  /** Returns the hours since its time, negative for a future one. */
  getNumberSince(): number {
    return (Date.now() - this.when.getTime()) / MS_PER_HOUR;
  }

  getIfInPast(): boolean {
    return Date.now() > this.when.getTime();
  }

  getIfInFuture(): boolean {
    return !this.getIfInPast();
  }
}

const KEPT_HOURS = 28 * 24;

/** Replaces the planned reminders and keeps those of the last weeks, which influence the next texts. */
export function planAnew(earlier: Notification[], plan: Notification[]): Notification[] {
  const isRemembered = (notification: Notification) =>
    notification.getIfInPast() && notification.getNumberSince() < KEPT_HOURS;
  return [...earlier.filter(isRemembered), ...plan];
}
