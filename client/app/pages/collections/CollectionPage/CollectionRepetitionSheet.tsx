import type { ReactElement } from 'react';
import { closeDropup } from '@/components/generic/closeDropup';
import { Div } from '@/components/generic/Div';
import { DropupHeaderRow } from '@/components/generic/overlay/DropupHeaderRow';
import { setAlertDropup } from '@/components/generic/setAlertDropup';
import { cw, screenWidth_native } from '@/layout/units';
import type { StaticTaskParams } from '@/state/content/contentRecords';
import { gState } from '@/state/core/gState';
import { notify } from '@/state/core/notify';
import { enterRepetition } from '@/state/repetition/enterRepetition';
import type { PracticeMode } from '@/state/repetition/getRepetitionModes';
import { PracticeCardsSection } from '../../repetition/PracticeCardsSection';
import { collectionPageParams } from './collectionPageParams';

const MIN_SIGNS = 5;
const { sheet, hint, marginTopModesCW } = collectionPageParams.repetitionSheet;

/** Lets the learner choose how to practise the active collection. */
export function onPressCollectionRepetition(): void {
  if (!gState.activeCollection) return;
  gState.dropupContent = <CollectionRepetitionSheet />;
  notify('dropupBox');
}

export function CollectionRepetitionSheet(): ReactElement {
  const collection = gState.activeCollection!;
  return (
    <Div {...sheet} alignItems="center">
      <DropupHeaderRow textId="Practice" label="Close repetition sheet" onPress={closeDropup} />
      {collection.getLuIdSet().size < MIN_SIGNS && (
        <Div textId="First you need to add at least 5 signs" {...hint} />
      )}
      <Div
        marginTopCW={marginTopModesCW}
        widthNum={screenWidth_native() - 2 * cw(sheet.paddingHorizontalCW)}
        alignItems="center"
      >
        <PracticeCardsSection collection={collection} onModePress={startPractice} />
      </Div>
    </Div>
  );
}

function startPractice(mode: PracticeMode): void {
  if (!mode.isAvailable) {
    setAlertDropup({ bodyTextId: mode.disabledReasonTextId ?? 'Not available' });
    return;
  }
  closeDropup();
  const collection = gState.activeCollection;
  const { repetitionType, taskType } = mode;
  if (repetitionType === 'Single-task') {
    if (taskType) {
      enterRepetition({ isSingleTaskRepetition: true, collection, singleTaskParams: pickGameParams(mode) });
    }
    return;
  }
  enterRepetition({
    isTaskRepetition: repetitionType === 'Quiz',
    isFlashcardRepetition: repetitionType === 'Flash-cards',
    collection,
  });
}

/** Without what only the card of the mode needs. */
function pickGameParams(mode: PracticeMode): StaticTaskParams {
  const { key, repetitionType, titleTextId, descriptionTextId, iconSourceId, iconRotation, ...rest } = mode;
  const { backgroundColor, borderColor, isAvailable, disabledReasonTextId, ...params } = rest;
  return params as StaticTaskParams;
}
