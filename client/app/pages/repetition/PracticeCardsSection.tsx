import type { ReactElement } from 'react';
import { Div } from '@/components/generic/Div';
import type { Collection } from '@/state/collections/Collection';
import { getRepetitionModes, type PracticeMode } from '@/state/repetition/getRepetitionModes';
import { trans } from '@/texts/trans';
import { PracticeCard } from './PracticeCard';
import { practicePageParams } from './practicePageParams';

interface PracticeCardsSectionProps {
  collection?: Collection | null;
  /** Also called for modes that are not available. */
  onModePress: (mode: PracticeMode) => void;
}

/** The ways to practise what the learner has met, or the signs of a collection. */
export function PracticeCardsSection({ collection, onModePress }: PracticeCardsSectionProps): ReactElement {
  const { cards } = practicePageParams;
  return (
    <Div alignItems="center" gapCW={cards.gapCW}>
      {getRepetitionModes(collection).map((mode) => (
        <PracticeCard
          key={mode.key}
          variant={mode.key}
          title={trans(mode.titleTextId) as string}
          description={trans(mode.descriptionTextId) as string}
          disabled={!mode.isAvailable}
          onPress={() => onModePress(mode)}
          styleParams={cards}
        />
      ))}
    </Div>
  );
}
