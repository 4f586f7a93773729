const region = document.createElement('div');
region.setAttribute('aria-live', 'polite');
region.style.cssText = 'position: absolute; width: 1px; height: 1px; overflow: hidden; clip-path: inset(50%)';
document.body.append(region);

export function announce(text: string): void {
  region.textContent = text;
}
