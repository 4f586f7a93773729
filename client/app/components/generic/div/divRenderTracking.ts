/** Lets the developers' tour through all screens wait until a screen is quiet. */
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
