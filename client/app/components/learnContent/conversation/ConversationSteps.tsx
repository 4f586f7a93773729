import { createRef, type ReactElement } from 'react';
import { ScrollView, View } from 'react-native';
import { SubComponent } from '@/components/generic/SubComponent';
import { topBarHeight } from '@/layout/barHeights';
import { bottomBarSectionHeight } from '@/layout/learnContentHeights';
import { cw, getAvailableHeight, screenWidth_native } from '@/layout/units';
import type { ConversationStep } from '@/state/content/ConversationStep';
import type { Lesson } from '@/state/content/Lesson';
import { gState } from '@/state/core/gState';
import { chooseConversationLessonContent } from '@/state/learnFlow/chooseConversationLessonContent';
import { conversationUiParams } from '../conversationUiParams';
import { updateLastThingShown } from '../updateLastThingShown';
import { ConversationStepComponent } from './ConversationStepComponent';

interface ConversationStepsProps {
  activeLesson?: Lesson | null;
  activeConversationSteps?: ConversationStep[] | null;
}

const FIRST_SCROLL_DELAY_MS = 10;

/** A signed dialogue, as far as it has come. The newest step is always in view. */
export class ConversationSteps extends SubComponent<ConversationStepsProps> {
  subTo = 'Conversation-step was added' as const;
  private readonly scrollView = createRef<ScrollView>();
  private hasContent = false;

  extraComponentDidMount(): void {
    setTimeout(() => this.scrollView.current?.scrollToEnd(), FIRST_SCROLL_DELAY_MS);
  }

  /** What was there from the start is not scrolled past the learner's eyes. */
  private readonly followContent = () => {
    this.scrollView.current?.scrollToEnd({ animated: this.hasContent });
    this.hasContent = true;
  };

  render(): ReactElement {
    const steps = this.getSteps();
    updateLastThingShown(steps.at(-1), steps);
    const width = screenWidth_native();
    return (
      <ScrollView
        ref={this.scrollView}
        style={{ width, height: heightConversationStepsSection(), flexShrink: 1 }}
        onContentSizeChange={this.followContent}
      >
        <View
          style={{
            width,
            alignItems: 'center',
            paddingBottom: cw(conversationUiParams.convoStepsBottomWhitespaceCW),
          }}
        >
          {steps.map((step) => (
            <ConversationStepComponent key={step.getIndexInFlow()} conversationStep={step} />
          ))}
        </View>
      </ScrollView>
    );
  }

  private getSteps(): ConversationStep[] {
    const lesson = this.props.activeLesson ?? gState.activeLesson;
    if (!lesson) throw new Error('5786b515b2');
    const steps = this.props.activeConversationSteps ?? gState.activeConversationSteps;
    if (steps?.length) return steps;
    report(`AEn7XR ${lesson.getId()}`);
    chooseConversationLessonContent();
    if (!gState.activeConversationSteps?.length) throw new Error(`s0Z96iw ${lesson.getId()}`);
    return gState.activeConversationSteps;
  }
}

export function heightConversationStepsSection(): number {
  return getAvailableHeight() - topBarHeight() - bottomBarSectionHeight();
}
