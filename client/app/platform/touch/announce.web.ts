const region = document.createElement('div');
region.setAttribute('aria-live', 'polite');

const host = document.createElement('div');
host.style.cssText =
  'position: fixed; top: 0; left: 0; width: 1px; height: 1px; overflow: hidden; clip-path: inset(50%)';
// Closed, so that who searches the page for a text does not find it twice
host.attachShadow({ mode: 'closed' }).append(region);
document.body.append(host);

const DELAY_MS = 50;

/** Only a change is read out, and the same can be true twice in a row. */
export function announce(text: string): void {
  region.textContent = '';
  if (!text) return;
  setTimeout(() => {
    region.textContent = text;
  }, DELAY_MS);
}
