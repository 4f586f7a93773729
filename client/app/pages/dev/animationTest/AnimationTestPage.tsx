import { type ReactNode, useState } from 'react';
import { Div } from '@/components/generic/Div';
import { TopBar } from '@/components/topBar/TopBar';
import { PageSettings } from '@/navFlow/PageSettings';
import { createPage } from '../../Page';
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
export const AnimationTestPage = createPage('AnimationTestPage', pageSettings, () => {
  const [activeTab, setActiveTab] = useState<Tab>('NumberedBoxes');
  return (
    <Div makeScreenSize>
      <TopBar />
      <Div paddingCW={4}>
        <ToolChoice options={tabs} chosen={activeTab} onChoose={setActiveTab} />
      </Div>
      {contents[activeTab]()}
    </Div>
  );
});
