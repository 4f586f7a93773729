import type { ReactElement } from 'react';
import { OptionRows } from './answers/OptionRows';
import { MainLuBox } from './LuBoxes';
import { TaskHeader } from './TaskHeader';

/** A sign, and several translations. One is right. */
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
