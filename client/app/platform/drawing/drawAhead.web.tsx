import { Activity, type ReactElement, startTransition } from 'react';
import { createRoot, type Root } from 'react-dom/client';

/** They are kept, and with them their decoded pictures. */
const drawn: Root[] = [];

export function drawAhead(element: ReactElement): void {
  const root = createRoot(document.createElement('div'));
  drawn.push(root);
  // What is hidden is drawn in the pauses of everything else, and none of its effects runs
  startTransition(() => root.render(<Activity mode="hidden">{element}</Activity>));
}
