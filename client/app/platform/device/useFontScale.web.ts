const PROBE_PX = 100;

/** Returns the font scale of Firefox on Android. The browser doesn't report it, so a line is measured. */
export function useFontScale(): number {
  const line = document.createElement('div');
  line.style.cssText = `position: absolute; font-size: ${PROBE_PX}px; line-height: 1`;
  line.textContent = 'A';
  document.body.append(line);
  const scale = line.offsetHeight / PROBE_PX;
  line.remove();
  return scale;
}
