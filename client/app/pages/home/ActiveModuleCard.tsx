import type { ReactElement } from 'react';
import { Div } from '@/components/generic/Div';
import { SubComponent } from '@/components/generic/SubComponent';
import { getModules } from '@/state/content/getModules';
import { trans } from '@/texts/trans';
import { homePageLayoutParams } from './homePageLayoutParams';
import { homePageState } from './homePageState';
import { ModuleCard } from './ModuleCard';

/** The card of the module in view. */
export class ActiveModuleCard extends SubComponent {
  subTo = 'Update ModuleCard' as const;

  render(): ReactElement {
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
}
