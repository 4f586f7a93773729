import { afterPaint } from './keepFocus.web';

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

const appName = document.title;

export function enterPage(name: string): void {
  afterPaint(() => {
    document.title = appName;
    lead(name);
  });
}

export function goToHeading(text: string): void {
  afterPaint(() => lead(text));
}

function lead(text: string): void {
  const heading = document.querySelector<HTMLElement>('main h1');
  // A page is called after the first that stands on it
  const name = text || getName(heading);
  if (name && document.title === appName) document.title = `${name} – ${appName}`;
  const isBusyElsewhere = document.activeElement?.matches('input, textarea, [role=dialog], [role=dialog] *');
  if (!heading || isBusyElsewhere) {
    announce(name);
    return;
  }
  // A page that is higher than its window begins with the sign
  heading.closest('main')!.scrollTop = 0;
  heading.tabIndex = -1;
  heading.focus({ preventScroll: true });
}

function getName(heading: HTMLElement | null): string {
  // biome-ignore lint/performance/useDomNodeTextContent: it would join the last word of a line to the next one
  return heading?.getAttribute('aria-label') || heading?.innerText.replaceAll('\n', ' ') || '';
}
