/** What the keyboard was on last. */
let focused: HTMLElement | null = null;

const focusable = 'button:not(:disabled), a[href], input, textarea, [tabindex="0"]';

/** What took the element's place, or the next after it. */
function findSuccessor({ previousSibling, target }: MutationRecord): HTMLElement | undefined {
  const place = previousSibling?.nextSibling ?? previousSibling ?? target;
  const elements = [...document.querySelectorAll<HTMLElement>(focusable)];
  return (
    elements.find(
      (element) =>
        place.contains(element) || place.compareDocumentPosition(element) & Node.DOCUMENT_POSITION_FOLLOWING,
    ) ?? elements.at(-1)
  );
}

document.addEventListener('focusin', ({ target }) => {
  focused = target as HTMLElement;
});

/** Browsers take the focus from what goes, and from a button that can't be pressed for a while. */
new MutationObserver((records) => {
  if (!focused || document.activeElement !== document.body) return;
  if (focused.isConnected) {
    if (records.some(({ target }) => target === focused)) focused.focus({ preventScroll: true });
    return;
  }
  const removal = records.find(({ removedNodes }) =>
    [...removedNodes].some((node) => node.contains(focused)),
  );
  focused = null;
  if (removal?.target.isConnected) findSuccessor(removal)?.focus({ preventScroll: true });
}).observe(document.body, { childList: true, subtree: true, attributeFilter: ['disabled'] });
