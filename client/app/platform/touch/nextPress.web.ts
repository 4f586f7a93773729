/** Calls the listener in a later task, after the handlers of the pressed element. */
export function onNextPress(listener: () => void): void {
  document.addEventListener('click', () => setTimeout(listener), { capture: true, once: true });
}
