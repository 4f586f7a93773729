import { Component, type ReactElement } from 'react';
import { type LayoutChangeEvent, View } from 'react-native';
import type { ConversationStep } from '@/state/content/ConversationStep';
import { getIfTaskIsOpen } from './getIfTaskIsOpen';
import { TaskInConversation } from './TaskInConversation';
import { TranslationBelowSign } from './TranslationBelowSign';

/** Below a sign that has a task: the task while it is time for it, else what the sign means. */
export class TaskAndCaptionSlot extends Component<{ conversationStep: ConversationStep }> {
  /** The captions get as much room as the task had, so that nothing moves when it gives way to them. */
  private lockedHeight?: number;

  private readonly rememberHeight = ({ nativeEvent }: LayoutChangeEvent) => {
    const { height } = nativeEvent.layout;
    if (height > 0 && getIfTaskIsOpen(this.props.conversationStep)) this.lockedHeight = height;
  };

  render(): ReactElement {
    const { conversationStep } = this.props;
    const minHeight = conversationStep.isLastStepBeingShown() ? this.lockedHeight : undefined;
    return (
      <View style={{ minHeight }} onLayout={this.rememberHeight}>
        {getIfTaskIsOpen(conversationStep) ? (
          <TaskInConversation />
        ) : (
          <TranslationBelowSign conversationStep={conversationStep} />
        )}
      </View>
    );
  }
}
