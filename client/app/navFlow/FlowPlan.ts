import { getIfPageExists, type PageName } from './pageNames';

/** Whether the plan calls a page's function and then opens the page, or the function opens the page itself. */
type FunctionMode = 'SEND_TO_PAGE' | 'FUN_SENDS_TO_PAGE';

/**
 * A series of pages decided all at once, such as the screens after a lesson. Its builder puts it into
 * `gState.activeFlowPlan` and calls `goFirstPage`; each page's continue action asks `getNextPage` and calls
 * `goNextPage`. The plan retires by itself when its last page, or a page outside it, is entered.
 */
export class FlowPlan {
  pageArr: PageName[] = [];
  /** Pages outside the series that don't end the plan. */
  maybeAlso = new Set<PageName>();
  funByPage: Partial<Record<PageName, () => void>> = {};
  dontSendToPageByPage: Partial<Record<PageName, true>> = {};

  constructor() {
    if (!globalThis.gState) throw new Error('!gState');
    if (!globalThis.goPage) throw new Error('!goPage');
  }

  addToPlan(page: PageName, fun?: () => void, mode?: FunctionMode): void {
    if (typeof page !== 'string') throw new Error('337255a');
    this.pageArr.push(page);
    if (fun) {
      this.funByPage[page] = fun;
      if (mode === 'FUN_SENDS_TO_PAGE') this.dontSendToPageByPage[page] = true;
      else if (mode !== 'SEND_TO_PAGE') throw new Error('ed9ac26');
    }
    this.validatePageExists(page);
  }

  addMaybeAlso(page: PageName): void {
    this.maybeAlso.add(page);
    this.validatePageExists(page);
  }

  validatePageExists(page: string): void {
    if (!getIfPageExists(page)) throw new Error(`Page not found: ${page}`);
  }

  /** Returns the page after the active one, or undefined at the end of the plan and outside the plan. */
  getNextPage(): PageName | undefined {
    const position = this.pageArr.indexOf(gState.activePage as PageName);
    return position < 0 ? undefined : this.pageArr[position + 1];
  }

  goFirstPage(): void {
    const page = this.pageArr[0];
    if (!page) throw new Error('5e9d8b2');
    this.enter(page);
  }

  goNextPage(): void {
    const page = this.getNextPage();
    if (!page) throw new Error('025468d');
    this.enter(page);
  }

  private enter(page: PageName): void {
    this.funByPage[page]?.();
    if (!this.dontSendToPageByPage[page]) goPage!(page);
  }

  /** Ends the plan when its last page, or a page outside it, is entered. `goPage` calls this for every page. */
  updateOnPageChange(page: string): void {
    const isInPlan = this.pageArr.includes(page as PageName) || this.maybeAlso.has(page as PageName);
    if (isInPlan && page !== this.pageArr.at(-1)) return;
    gState.activeFlowPlan = null;
    gState.nonActiveFlowPlans ??= [];
    gState.nonActiveFlowPlans.push(this);
  }
}
