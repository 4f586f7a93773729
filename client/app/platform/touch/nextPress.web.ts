/** What was pressed comes first. Browsers take a moment later for the same press. */
export function onNextPress(listener: () => void): void {
  document.addEventListener('click', () => setTimeout(listener), { capture: true, once: true });
}
