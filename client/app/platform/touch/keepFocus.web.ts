/** The element that had the focus last. */
let focused: HTMLElement | null = null;

/** Excludes text fields, because phones would open their keyboard. */
const focusable = ':is(button:not(:disabled), a[href], [tabindex="0"]):not(input, textarea)';

/** Runs a callback after the next paint: focusing forces a layout, which would delay new content on slow phones. */
export function afterPaint(run: () => void): void {
  requestAnimationFrame(() => setTimeout(run));
}

/** Returns the element to focus after a removal: the replacement, or else the next or last one there. */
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

/** Browsers drop the focus when its element is removed or disabled. */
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
  // New content may have moved the focus by then
  afterPaint(() => removal && getIfLost() && findSuccessor(removal)?.focus({ preventScroll: true }));
}).observe(document.body, { childList: true, subtree: true, attributeFilter: ['disabled'] });
