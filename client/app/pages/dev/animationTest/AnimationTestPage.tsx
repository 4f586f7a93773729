import type { ReactElement, ReactNode } from 'react';
import { Div } from '@/components/generic/Div';
import { TopBar } from '@/components/topBar/TopBar';
import { PageSettings } from '@/navFlow/PageSettings';
import { Page } from '../../Page';
import { ToolChoice } from '../ToolChoice';
import { JumpingRedCircle, MovingRedCircle } from './RedCircle';
import { SentenceBuilderExercise } from './wordOrdering/SentenceBuilderExercise';

const pageSettings = new PageSettings({ topBar: { showBackIcon: true } });

const tabs = {
  JumpingRedCircle: 'Jumping Red Circle',
  MovingRedCircle: 'Moving Red Circle',
  NumberedBoxes: 'Numbered Boxes',
};
type Tab = keyof typeof tabs;

const contents: Record<Tab, () => ReactNode> = {
  JumpingRedCircle: () => <JumpingRedCircle />,
  MovingRedCircle: () => <MovingRedCircle />,
  NumberedBoxes: () => <SentenceBuilderExercise />,
};

/** Animations to check for stutter, and an experimental exercise. */
export class AnimationTestPage extends Page<object, { activeTab: Tab }> {
  state = { activeTab: 'NumberedBoxes' as Tab };

  constructor(props: object) {
    super(props, 'AnimationTestPage', pageSettings);
  }

  render(): ReactElement {
    const { activeTab } = this.state;
    return (
      <Div makeScreenSize>
        <TopBar />
        <Div paddingCW={4}>
          <ToolChoice
            options={tabs}
            chosen={activeTab}
            onChoose={(tab) => this.setState({ activeTab: tab })}
          />
        </Div>
        {contents[activeTab]()}
      </Div>
    );
  }
}
