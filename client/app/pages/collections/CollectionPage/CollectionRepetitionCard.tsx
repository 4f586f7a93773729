import { type ReactElement, useState } from 'react';
import { Div } from '@/components/generic/Div';
import { onPressCollectionRepetition } from './CollectionRepetitionSheet';
import { collectionPageParams } from './collectionPageParams';

const params = collectionPageParams.repetitionButtons;

/** Invites to practise the collection. The card sinks onto its slab while it is pressed. */
export function CollectionRepetitionCard(): ReactElement {
  const [isPressedIn, setIsPressedIn] = useState(false);
  const { card, slabCW, content, text, icon } = params;
  return (
    <Div
      label="collection-practice-mode"
      makeStandardWidth
      heightCW={card.heightCW + slabCW}
      marginTopCW={params.marginTopCW}
      marginBottomCW={params.marginBottomCW}
      haptic="Medium"
      activeOpacity={1}
      onPress={onPressCollectionRepetition}
      onPressIn={() => setIsPressedIn(true)}
      onPressOut={() => setIsPressedIn(false)}
    >
      <Div
        {...card}
        makeStandardWidth
        position="absolute"
        topCW={slabCW}
        backgroundColor={params.slabColor}
      />
      <Div
        {...card}
        {...content}
        makeStandardWidth
        position="absolute"
        topCW={isPressedIn ? slabCW : 0}
        backgroundColor={params.backgroundColor}
        flexDirection="row"
        alignItems="center"
        justifyContent="space-between"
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
      </Div>
    </Div>
  );
}
