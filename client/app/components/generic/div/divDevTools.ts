import type { MouseEvent } from 'react';
import { build } from '@/platform/device/build';
import type { DivProps } from './DivProps';
import { getDivIdHoverLogEnabled } from './divIdHoverLog';

const PRESSABLE = 'button, a, input, textarea, select, [role=button], [role=link]';

/** The innermost element tells itself, those around it don't. */
const toldClicks = new WeakSet<object>();

/** In development builds an element with an identifier tells it: to the console under the pointer, and when touched. */
export function getDevToolProps(props: DivProps, viewProps: Partial<DivProps>): Partial<DivProps> {
  const { divId, divIdExtra, onPress, isCopyButton } = props;
  const onMouseEnter = () => {
    if (getDivIdHoverLogEnabled()) console.log(divIdExtra ? `${divId} (extra: ${divIdExtra})` : divId);
    props.onMouseEnter?.();
  };
  if (!build.isWeb || onPress || isCopyButton) return { ...viewProps, onMouseEnter };
  // A responder would take the press from an element that lies around this one
  const onClick = (event: MouseEvent) => {
    const target = event.target as Element;
    if (toldClicks.has(event.nativeEvent) || target.closest(PRESSABLE)) return;
    toldClicks.add(event.nativeEvent);
    globalThis.devDivCopyHelper?.(divId!, divIdExtra, event);
  };
  return { ...viewProps, onMouseEnter, ...{ onClick } };
}
