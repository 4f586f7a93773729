import type { OnKeyPress } from './keyPresses';

const fields = 'input, textarea, select, [contenteditable]';

export const onKeyPress: OnKeyPress = (listener) => {
  const handleKey = (event: KeyboardEvent) => {
    const isForBrowser = event.ctrlKey || event.metaKey || event.altKey;
    if (isForBrowser || (event.target as HTMLElement).closest?.(fields)) return;
    if (!listener(event.key.toLowerCase())) return;
    event.preventDefault();
    event.stopPropagation();
  };
  window.addEventListener('keydown', handleKey, true);
  return () => window.removeEventListener('keydown', handleKey, true);
};
