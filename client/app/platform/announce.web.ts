const region = document.createElement('div');
region.setAttribute('aria-live', 'polite');

const host = document.createElement('div');
host.style.cssText = 'position: absolute; width: 1px; height: 1px; overflow: hidden; clip-path: inset(50%)';
// Closed, so that who searches the page for a text does not find it twice
host.attachShadow({ mode: 'closed' }).append(region);
document.body.append(host);

export function announce(text: string): void {
  region.textContent = text;
}
