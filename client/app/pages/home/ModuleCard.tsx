import { Component, type ReactNode } from 'react';
import { Div } from '@/components/generic/Div';
import { cw } from '@/layout/units';
import { enterLesson } from '@/navFlow/enterLesson';
import type { Module } from '@/state/content/Module';
import { homePageLayoutParams } from './homePageLayoutParams';
import { homePageState } from './homePageState';
import { ModuleCardIcon } from './ModuleCardIcon';
import { getModuleCardWidth } from './mapSizes';
import { getMainColor_ModuleCard } from './moduleColors';
import { getFirstUncompletedLessonInModule } from './moduleGeometry';

const DISTANCE_TEXT_TO_ICON_CW = 12;

interface ModuleCardProps {
  module?: Module;
  unitName: string;
}

/** A press enters the first lesson of the module that the learner has not finished. */
export class ModuleCard extends Component<ModuleCardProps, { isPressed: boolean }> {
  state = { isPressed: false };

  private readonly onPressCard = () => {
    const { module } = this.props;
    const firstLesson = module?.getAvailableLessons()[0];
    if (!module || !firstLesson) return;
    homePageState.preserveScrollOnReturn = true;
    enterLesson(getFirstUncompletedLessonInModule(module) ?? firstLesson);
  };

  render(): ReactNode {
    const { module, unitName } = this.props;
    if (!module) return null;
    const { main, dark } = getMainColor_ModuleCard(module);
    const { cwModuleCardHeight, moduleCard: params } = homePageLayoutParams;
    const height = cw(cwModuleCardHeight);
    const edge = cw(params.borderBottomWidthCW);
    return (
      <Div widthNum={getModuleCardWidth()} heightNum={height}>
        <Div
          position="absolute"
          topNum={height / 2}
          leftNum={0}
          rightNum={0}
          heightNum={height / 2}
          borderRadiusCW={params.borderRadiusCW}
          backgroundColor={dark}
        />
        <Div
          topNum={this.state.isPressed ? edge : 0}
          heightNum={height - edge}
          borderRadiusCW={params.borderRadiusCW}
          backgroundColor={main}
          overflow="hidden"
          flexDirection="row"
          alignItems="center"
          justifyContent="space-between"
          paddingHorizontalCW={params.paddingHorizontalCW}
          activeOpacity={1}
          haptic="Light"
          onPressIn={() => this.setState({ isPressed: true })}
          onPressOut={() => this.setState({ isPressed: false })}
          onPress={this.onPressCard}
        >
          <Div extraStyleParams={{ flexShrink: 1 }} marginRightCW={DISTANCE_TEXT_TO_ICON_CW}>
            <Div
              text={unitName}
              fontSizeFS={params.fontSizeUnitNameFS}
              boldLevel={params.boldLevelUnitName}
              color={params.colorText}
              marginBottomCW={params.marginBottomUnitNameCW}
            />
            <Div
              text={module.getTitleLocalLanguage() ?? module.getTitle()}
              fontSizeFS={params.fontSizeModuleTitleFS}
              boldLevel={params.boldLevelModuleTitle}
              color={params.colorText}
              numberOfLines={1}
            />
          </Div>
          <ModuleCardIcon
            iconId={module.getIcon() ?? ''}
            heightCW={homePageLayoutParams.cwModuleCardIconHeight}
            marginTopCW={homePageLayoutParams.cwMarginTopModuleCardIcon}
          />
        </Div>
      </Div>
    );
  }
}
