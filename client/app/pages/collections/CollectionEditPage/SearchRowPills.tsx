import type { ReactElement } from 'react';
import { Div, type DivProps } from '@/components/generic/Div';
import type { LanguageUnit } from '@/state/content/LanguageUnit';
import { gState } from '@/state/core/gState';
import { trans } from '@/texts/trans';
import type { SearchResult } from '../SearchRow';

export interface CollectionEditPillsParams {
  group: DivProps;
  pill: DivProps;
  /** Style of pills that look like buttons. */
  button: DivProps;
  seeSign: DivProps;
}

interface SearchRowPillsProps {
  lu: SearchResult;
  onPressSeeSign?: () => void;
  onPressAddSign?: () => void;
  params?: CollectionEditPillsParams;
}

/** The buttons of a search result: add or see the sign. */
export function SearchRowPills(props: SearchRowPillsProps): ReactElement {
  const { lu, onPressSeeSign, onPressAddSign, params } = props;
  const isAdded = getIfAdded(lu);
  const name = (lu as LanguageUnit).getCapitalizedTranslation();
  return (
    // A press between the buttons opens the sign, too
    <Div
      {...params?.group}
      role="none"
      focusable={false}
      flexDirection="row"
      alignItems="center"
      onPress={onPressSeeSign}
    >
      <Div
        textId={isAdded ? 'Already added' : 'Add sign'}
        {...params?.pill}
        {...(!isAdded && params?.button)}
        aria-label={`${trans(isAdded ? 'Already added' : 'Add sign')}: ${name}`}
        onPress={onPressAddSign}
      />
      <Div
        textId="See sign"
        {...params?.pill}
        {...params?.button}
        {...params?.seeSign}
        aria-label={`${trans('See sign')}: ${name}`}
        onPress={onPressSeeSign}
      />
    </Div>
  );
}

function getIfAdded(lu: SearchResult): boolean {
  if (typeof lu !== 'object') throw new Error('ae595f6eb5');
  if (lu.objectType === 'Collection') throw new Error('a87f4d760c');
  return gState.activeCollection!.getIfLuIdIsAdded(lu);
}
