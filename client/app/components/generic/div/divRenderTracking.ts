/** Records when a `Div` last rendered, so that the tour of all screens can wait until a screen is stable. */
let isActive = false;
let lastRenderMs = 0;

export function setDivRenderTrackingActive(active: boolean): void {
  isActive = active;
  if (!active) lastRenderMs = 0;
}

export function touchDivRenderMs(): void {
  if (isActive) lastRenderMs = Date.now();
}

export function getLastDivRenderMs(): number {
  return lastRenderMs;
}
