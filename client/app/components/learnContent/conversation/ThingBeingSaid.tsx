import type { ReactElement } from 'react';
import { View } from 'react-native';
import { Box } from '@/components/signBox/Box';
import { cw, widthIfConstrainedByRatio } from '@/layout/units';
import type { ConversationStep } from '@/state/content/ConversationStep';
import { conversationUiParams } from '../conversationUiParams';
import { conversationVideoWidth } from '../conversationVideoWidth';
import { TaskAndCaptionSlot } from './TaskAndCaptionSlot';
import { TranslationBelowSign } from './TranslationBelowSign';

/** A sign as a speech bubble with what it means. The learner's stand on the right. */
export function ThingBeingSaid({ conversationStep }: { conversationStep: ConversationStep }): ReactElement {
  const { container, inner } = conversationUiParams.thingBeingSaid;
  const isSaidByOtherPerson = conversationStep.getIfSaidByOtherPerson();
  const width = conversationVideoWidth();
  return (
    <View style={{ width: widthIfConstrainedByRatio(container.widthFractionConstrainedByRatio) }}>
      <View
        style={{
          alignSelf: isSaidByOtherPerson ? 'flex-start' : 'flex-end',
          marginHorizontal: cw(inner.marginSideCW),
          marginTop: cw() * inner.marginTopStandardWidthFraction,
          marginBottom: cw() * inner.marginBottomStandardWidthFraction,
        }}
      >
        <Box
          videoId={conversationStep.getVideoId()}
          languageUnit={conversationStep.getLU()}
          width={width}
          height={width * conversationUiParams.sign.heightToWidthRatio}
          playOnce
          addGreyOutline
          isUsedInConversation
          isSaidByOtherPerson={isSaidByOtherPerson}
          isSaidByUser={conversationStep.getIfSaidByUser()}
        />
        {conversationStep.hasTaskDefined() ? (
          <TaskAndCaptionSlot conversationStep={conversationStep} />
        ) : (
          <TranslationBelowSign conversationStep={conversationStep} />
        )}
      </View>
    </View>
  );
}
