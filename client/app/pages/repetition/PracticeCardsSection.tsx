import type { ReactElement } from 'react';
import { Button } from '@/components/generic/Button';
import type { Collection } from '@/state/collections/Collection';
import { getRepetitionModes, type PracticeMode } from '@/state/repetition/getRepetitionModes';

interface PracticeCardsSectionProps {
  collection?: Collection | null;
  onModePress: (mode: PracticeMode) => void;
}

export function PracticeCardsSection({ collection, onModePress }: PracticeCardsSectionProps): ReactElement {
  return (
    <>
      {getRepetitionModes(collection).map((mode) => (
        <Button
          key={mode.key}
          textId={mode.titleTextId}
          onPress={() => onModePress(mode)}
          setButtonBelowMargin
        />
      ))}
    </>
  );
}
