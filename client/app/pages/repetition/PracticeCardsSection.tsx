import type { ReactElement } from 'react';
import { Div } from '@/components/generic/Div';
import type { Collection } from '@/state/collections/Collection';
import { getRepetitionModes, type PracticeMode } from '@/state/repetition/getRepetitionModes';
import { trans } from '@/texts/trans';
import { PracticeCard } from './PracticeCard';
import { practicePageParams } from './practicePageParams';

interface PracticeCardsSectionProps {
  collection?: Collection | null;
  /** Also called for unavailable modes. */
  onModePress: (mode: PracticeMode) => void;
}

/** A card for each kind of practice, for all learned signs or those of a collection. */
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
