import type { ReactElement } from 'react';
import { OptionRows } from './answers/OptionRows';
import { MainLuBox } from './LuBoxes';
import { TaskHeader } from './TaskHeader';

/** A sign, and translations to pick the right one from. */
export function ShownSignPicksFromManyTextOptions(): ReactElement {
  return (
    <>
      <MainLuBox />
      <TaskHeader />
      <OptionRows />
    </>
  );
}

export const ShownSignPicksFrom4TextOptions = ShownSignPicksFromManyTextOptions;
