import { Activity, type ReactElement, startTransition } from 'react';
import { createRoot, type Root } from 'react-dom/client';

/** Hidden roots. Keeping them keeps their pictures decoded. */
const drawn: Root[] = [];

export function prerender(element: ReactElement): void {
  const root = createRoot(document.createElement('div'));
  drawn.push(root);
  // React renders hidden content when idle, and runs none of its effects
  startTransition(() => root.render(<Activity mode="hidden">{element}</Activity>));
}
