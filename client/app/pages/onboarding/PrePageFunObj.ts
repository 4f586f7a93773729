import { gState } from '@/state/core/gState';

/** Runs a set-up function per page, before the page and its header render. */
export class PrePageFunObj {
  private lastPage = '';
  private lastLogOut: unknown;

  constructor(private readonly funByPage: Partial<Record<string, () => void>>) {}

  /** Sets the page up, unless it was already the last one set up. A log-out clears that. */
  doFunForPageMaybe(page: string): void {
    const { lastLogOutInSession } = gState;
    if (page === this.lastPage && lastLogOutInSession === this.lastLogOut) return;
    this.lastPage = page;
    this.lastLogOut = lastLogOutInSession;
    this.funByPage[page]?.();
  }
}
