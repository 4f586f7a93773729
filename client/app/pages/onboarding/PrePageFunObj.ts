import { gState } from '@/state/core/gState';

/** What has to be there before a page and its header are drawn. */
export class PrePageFunObj {
  private lastPage = '';
  private lastLogOut: unknown;

  constructor(private readonly funByPage: Partial<Record<string, () => void>>) {}

  /** Sets the page up, unless it was the last one. A log-out takes away what was set up. */
  doFunForPageMaybe(page: string): void {
    const { lastLogOutInSession } = gState;
    if (page === this.lastPage && lastLogOutInSession === this.lastLogOut) return;
    this.lastPage = page;
    this.lastLogOut = lastLogOutInSession;
    this.funByPage[page]?.();
  }
}
