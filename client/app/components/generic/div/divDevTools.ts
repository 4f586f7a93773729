import type { GestureResponderEvent } from 'react-native';
import { build } from '@/platform/build';
import type { DivProps } from './DivProps';
import { getDivIdHoverLogEnabled } from './divIdHoverLog';

/** In development builds an element with an identifier tells it: to the console under the pointer, and when touched. */
export function getDevToolProps(props: DivProps, viewProps: Partial<DivProps>): Partial<DivProps> {
  const { divId, divIdExtra, onPress, isCopyButton } = props;
  const onMouseEnter = () => {
    if (getDivIdHoverLogEnabled()) console.log(divIdExtra ? `${divId} (extra: ${divIdExtra})` : divId);
    props.onMouseEnter?.();
  };
  if (!build.isWeb || onPress || isCopyButton) return { ...viewProps, onMouseEnter };
  const touchProps = {
    onStartShouldSetResponder: () => true,
    onResponderRelease: (event: GestureResponderEvent) => {
      const target = event.target as unknown as Element;
      if (target.closest?.('button, a, input, textarea, select, [role=button], [role=link]')) return;
      globalThis.devDivCopyHelper?.(divId!, divIdExtra, event);
    },
  };
  return { ...viewProps, onMouseEnter, ...touchProps };
}
