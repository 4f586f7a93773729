/** What the keyboard was on last. */
let focused: HTMLElement | null = null;

/** Not text fields: phones would open their keyboard over the page, which nobody asked for. */
const focusable = ':is(button:not(:disabled), a[href], [tabindex="0"]):not(input, textarea)';

/** To give the focus, browsers lay the page out. On a slow phone that takes long enough to hold up what is new. */
export function afterPaint(run: () => void): void {
  requestAnimationFrame(() => setTimeout(run));
}

/** What took the element's place, or the next after it on the same page or sheet, or else the last one there. */
function findSuccessor({ previousSibling, target }: MutationRecord): HTMLElement | undefined {
  const place = [previousSibling?.nextSibling, previousSibling, target].find((node) => node?.isConnected);
  if (!place) return undefined;
  const area = (target as Element).closest('main, [role=dialog]') ?? document;
  const elements = [...area.querySelectorAll<HTMLElement>(focusable)];
  const getIfFollows = (element: HTMLElement) =>
    place.contains(element) || place.compareDocumentPosition(element) & Node.DOCUMENT_POSITION_FOLLOWING;
  return elements.find(getIfFollows) ?? elements.at(-1);
}

document.addEventListener('focusin', ({ target }) => {
  focused = target as HTMLElement;
});

const getIfLost = () => document.activeElement === document.body;

/** Browsers take the focus from what goes, and from a button that can't be pressed for a while. */
new MutationObserver((records) => {
  if (!focused || !getIfLost()) return;
  if (focused.isConnected) {
    if (records.some(({ target }) => target === focused)) focused.focus({ preventScroll: true });
    return;
  }
  const removal = records.find(({ removedNodes }) =>
    [...removedNodes].some((node) => node.contains(focused)),
  );
  focused = null;
  // What has come may have led the keyboard elsewhere by then
  afterPaint(() => removal && getIfLost() && findSuccessor(removal)?.focus({ preventScroll: true }));
}).observe(document.body, { childList: true, subtree: true, attributeFilter: ['disabled'] });
