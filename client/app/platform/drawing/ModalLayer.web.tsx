import { type ReactElement, useEffect, useId, useRef, useState } from 'react';
import { View } from 'react-native';
import type { ModalLayerProps } from './ModalLayer';

const FOCUSABLE = 'button:not(:disabled), a[href], input, textarea, [tabindex="0"]';

/** Open layers, the latest last. Only the latest handles keys. */
const layers: HTMLElement[] = [];

/** The element that had the focus before the first layer opened. */
let focusedOnPage: HTMLElement | null = null;

/** Keeps the focus inside the layer: Tab on the last element goes to the first. */
function moveFocusWithin(layer: HTMLElement, event: KeyboardEvent): void {
  const elements = [...layer.querySelectorAll<HTMLElement>(FOCUSABLE)];
  const isAtEnd = document.activeElement === (event.shiftKey ? elements[0] : elements.at(-1));
  if (!isAtEnd && layer.contains(document.activeElement) && document.activeElement !== layer) return;
  event.preventDefault();
  (event.shiftKey ? elements.at(-1) : elements[0])?.focus();
}

export function ModalLayer({ isOpen, onEscape, style, children }: ModalLayerProps): ReactElement {
  const id = useId();
  const view = useRef<View>(null);
  // Read during render, because a field of the layer may take the focus before the effect runs.
  const [focusedBefore] = useState(() => document.activeElement as HTMLElement | null);
  const latestOnEscape = useRef(onEscape);
  latestOnEscape.current = onEscape;

  useEffect(() => {
    if (!isOpen) return;
    const layer = view.current as unknown as HTMLElement;
    if (!focusedBefore?.closest('[role=dialog]')) focusedOnPage = focusedBefore;
    layers.push(layer);
    if (!layer.contains(document.activeElement)) layer.focus({ preventScroll: true });

    const onKeyDown = (event: KeyboardEvent) => {
      if (layers.at(-1) !== layer) return;
      if (event.key === 'Tab') moveFocusWithin(layer, event);
      if (event.key !== 'Escape' || event.isComposing) return;
      event.preventDefault();
      latestOnEscape.current();
    };
    // On keydown in the capture phase, because text fields stop its propagation.
    document.addEventListener('keydown', onKeyDown, { capture: true });
    return () => {
      document.removeEventListener('keydown', onKeyDown, { capture: true });
      layers.splice(layers.indexOf(layer), 1);
      const below = layers.at(-1);
      const next = below?.contains(focusedBefore) ? focusedBefore : (below ?? focusedOnPage);
      next?.focus({ preventScroll: true });
    };
  }, [isOpen, focusedBefore]);

  return (
    <View
      ref={view}
      role="dialog"
      aria-modal
      // Screen readers read its content when it gets the focus.
      id={id}
      aria-labelledby={id}
      tabIndex={-1}
      style={[{ outlineWidth: 0 }, style]}
    >
      {children}
    </View>
  );
}
