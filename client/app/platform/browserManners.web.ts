const rules = `
:focus-visible { outline: 3px solid #0C8DAE; outline-offset: 2px; }
/* Tabs reach to the edge of the screen */
[role=tab]:focus-visible { outline-offset: -3px; }
@media (prefers-reduced-motion: reduce) {
  * { transition-duration: 0s !important; }
}`;

const style = document.createElement('style');
style.textContent = rules;
document.head.append(style);

/** The space bar ticks a box and chooses an option, as it does in the browser's own forms. */
const pressedBySpace = '[role=checkbox], [role=radio], [role=switch], [role=option], [role=tab]';

document.addEventListener('keydown', (event) => {
  const target = event.target as HTMLElement;
  if (event.key !== ' ' || !target.matches?.(pressedBySpace)) return;
  event.preventDefault();
  if (!event.repeat) target.click();
});
