import type { ReactElement } from 'react';
import { Div } from '@/components/generic/Div';
import { getDivIdHoverLogEnabled, setDivIdHoverLogEnabled } from '@/components/generic/div/divIdHoverLog';
import { getDevFontScaleMultiplier } from '@/layout/units';
import { notify } from '@/state/core/notify';
import { writeDevItem } from '@/state/devUser/createStoredToggle';
import { getDevThingieTextHidden, setDevThingieTextHidden } from '@/state/devUser/devToggles';
import { type DivIdCopyMode, getDivIdCopyMode, setDivIdCopyMode } from '@/state/devUser/divIdCopyMode';
import { MiniDropwdown_DevUserThingie } from './MiniDropwdown_DevUserThingie';

interface Selector<Value> {
  label: string;
  values: [value: Value, label: string][];
  get: () => Value;
  set: (value: Value) => void;
}

const copyMode: Selector<DivIdCopyMode> = {
  label: 'Div divId-copy',
  values: [
    ['ON', 'ON'],
    ['ON_BUT_NO_FLASH', 'ON BUT NO FLASH'],
    ['OFF', 'OFF'],
  ],
  get: getDivIdCopyMode,
  set: setDivIdCopyMode,
};

const hoverLog: Selector<boolean> = {
  label: 'Div divId hover-log',
  values: [
    [true, 'ON'],
    [false, 'OFF'],
  ],
  get: getDivIdHoverLogEnabled,
  set: setDivIdHoverLogEnabled,
};

const labelText: Selector<boolean> = {
  label: 'Dev-thingie text',
  values: [
    [false, 'VISIBLE'],
    [true, 'HIDDEN'],
  ],
  get: getDevThingieTextHidden,
  set: setDevThingieTextHidden,
};

const fontScale: Selector<number> = {
  label: 'Font-scale',
  values: [1, 1.25, 1.5, 1.75, 2].map((scale) => [scale, `${scale}x`]),
  get: getDevFontScaleMultiplier,
  set: setFontScale,
};

/** Remounts the page, because pages cache their sizes. */
function setFontScale(scale: number): void {
  writeDevItem('devFontScaleMultiplier', scale);
  globalThis.devFontScaleMultiplier = scale;
  globalThis.forceUpdateDevPurposes?.();
}

/** Developer settings that are stored on the device. */
export function DevUserThingie_Dropdowns(): ReactElement {
  return (
    <Div divId="dDevUserThingieDropdowns" flexDirection flexWrap justifyContent="center">
      {renderSelector(copyMode)}
      {renderSelector(hoverLog)}
      {renderSelector(labelText)}
      {renderSelector(fontScale)}
    </Div>
  );
}

function renderSelector<Value>({ label, values, get, set }: Selector<Value>): ReactElement {
  const current = get();
  const index = values.findIndex(([value]) => value === current);
  return (
    <MiniDropwdown_DevUserThingie
      label={label}
      valueLabel={values[index]?.[1] ?? `${current}x`}
      currentIndex={Math.max(0, index)}
      options={values.map(([value, optionLabel]) => ({
        label: optionLabel,
        onPress: () => {
          set(value);
          notify('ALL_FIELDS');
        },
      }))}
    />
  );
}
