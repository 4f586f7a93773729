import { type ReactElement, useEffect, useState } from 'react';
import { View } from 'react-native';
import type { Module } from '@/state/content/Module';
import { homePageState } from './homePageState';
import { ModuleSection } from './ModuleSection';

/** Under the last tile, in pixels. */
export const WHITE_SPACE_BOTTOM = 50;

interface ModulePlacesProps {
  modules: Module[];
  /** Where each begins, and where the last one ends. */
  tops: number[];
}

/**
 * The modules, one under the other. Until the map can be seen, those far below share one empty place: that of each costs
 * time.
 */
export function ModulePlaces({ modules, tops }: ModulePlacesProps): ReactElement {
  const [areAllThere, setAreAllThere] = useState(false);
  useEffect(() => {
    // The timer lets the browser paint first
    requestAnimationFrame(() => setTimeout(() => setAreAllThere(true), 0));
  }, []);
  const count = areAllThere ? modules.length : Math.min(homePageState.startModuleIndex + 2, modules.length);
  return (
    <>
      {modules.slice(0, count).map((module, index) => (
        <ModuleSection
          key={module.getId()}
          module={module}
          isFirstModule={index === 0}
          height={tops[index + 1]! - tops[index]!}
        />
      ))}
      <View style={{ height: tops.at(-1)! - tops[count]! + WHITE_SPACE_BOTTOM }} />
    </>
  );
}
