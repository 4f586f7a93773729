import { type ReactElement, startTransition, useEffect, useState } from 'react';
import { View } from 'react-native';
import type { Module } from '@/state/content/Module';
import { ModuleSection } from './ModuleSection';
import { getModuleScrollSectionHeight } from './mapSizes';

/** Under the last tile, in pixels. */
export const WHITE_SPACE_BOTTOM = 50;

interface ModulePlacesProps {
  modules: Module[];
  /** Where each begins, and where the last one ends. */
  tops: number[];
  initialScrollOffset: number;
}

/**
 * The modules, one under the other. Until the map can be seen, those out of view share an empty place above and one below:
 * that of each costs time.
 */
export function ModulePlaces({ modules, tops, initialScrollOffset }: ModulePlacesProps): ReactElement {
  const [areAllThere, setAreAllThere] = useState(false);
  useEffect(() => {
    // The timer lets the browser paint first
    requestAnimationFrame(() => setTimeout(() => startTransition(() => setAreAllThere(true)), 0));
  }, []);
  const bottom = initialScrollOffset + getModuleScrollSectionHeight();
  const isThere = (index: number) =>
    areAllThere || (tops[index]! < bottom && tops[index + 1]! > initialScrollOffset);
  const first = modules.findIndex((_, index) => isThere(index));
  const last = modules.findLastIndex((_, index) => isThere(index));
  return (
    <>
      <View style={{ height: tops[first]! - tops[0]! }} />
      {modules.slice(first, last + 1).map((module, index) => (
        <ModuleSection
          key={module.getId()}
          module={module}
          isFirstModule={first + index === 0}
          height={tops[first + index + 1]! - tops[first + index]!}
        />
      ))}
      <View style={{ height: tops.at(-1)! - tops[last + 1]! + WHITE_SPACE_BOTTOM }} />
    </>
  );
}
