import type { ReactElement } from 'react';
import { Div } from '@/components/generic/Div';
import { useTopics } from '@/components/generic/useTopics';
import { getModules } from '@/state/content/getModules';
import { trans } from '@/texts/trans';
import { homePageLayoutParams } from './homePageLayoutParams';
import { homePageState } from './homePageState';
import { ModuleCard } from './ModuleCard';

export function ActiveModuleCard(): ReactElement {
  useTopics('Update ModuleCard');
  const modules = getModules();
  const { activeModuleIndex } = homePageState;
  return (
    <Div zIndex={1} marginBottomCW={homePageLayoutParams.cwModuleCardMarginBottom}>
      <ModuleCard
        module={modules[activeModuleIndex] ?? modules[0]}
        unitName={trans('Unit [n]', activeModuleIndex + 1)}
      />
    </Div>
  );
}
