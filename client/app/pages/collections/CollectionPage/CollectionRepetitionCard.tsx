import type { ReactElement } from 'react';
import { Div } from '@/components/generic/Div';
import { SinkingCard } from '@/components/generic/SinkingCard';
import { onPressCollectionRepetition } from './CollectionRepetitionSheet';
import { collectionPageParams } from './collectionPageParams';

const params = collectionPageParams.repetitionButtons;

/** The button to practise the collection. */
export function CollectionRepetitionCard(): ReactElement {
  const { card, slabCW, content, text, icon } = params;
  return (
    <SinkingCard
      label="collection-practice-mode"
      makeStandardWidth
      marginTopCW={params.marginTopCW}
      marginBottomCW={params.marginBottomCW}
      depthCW={slabCW}
      edgeColor={params.slabColor}
      borderRadiusCW={card.borderRadiusCW}
      face={{
        ...content,
        heightCW: card.heightCW,
        backgroundColor: params.backgroundColor,
        flexDirection: 'row',
        alignItems: 'center',
        justifyContent: 'space-between',
      }}
      haptic="Medium"
      onPress={onPressCollectionRepetition}
    >
      <Div extraStyleParams={{ flexShrink: 1 }}>
        <Div textId="Let's put it into practice" {...text} boldLevel={3} />
        <Div textId="Ready, set, go" {...text} boldLevel={4} />
      </Div>
      <Div
        sourceId="Weights"
        heightCW={icon.heightCW}
        extraStyleParams={{ transform: [{ rotate: icon.rotate }, { scaleY: -1 }] }}
      />
    </SinkingCard>
  );
}
