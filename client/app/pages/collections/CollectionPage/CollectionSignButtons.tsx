import type { ReactElement } from 'react';
import { Button } from '@/components/generic/button/Button';
import { Div } from '@/components/generic/Div';
import { buttonWidth, fs, getAvailableHeight, standardWidth } from '@/layout/units';
import { goPage } from '@/navFlow/goPage';
import type { LanguageUnit } from '@/state/content/LanguageUnit';
import { gState } from '@/state/core/gState';
import { getTruncatedText } from '../getTruncatedText';
import { collectionPageParams } from './collectionPageParams';
import { FadedEnd } from './FadedEnd';
import { openCollectionSign } from './openCollectionSign';

const { header, subHeader, button, text, addSigns, emptyText, ...params } = collectionPageParams.signButtons;

/** The signs of the active collection as buttons, side by side: another way to show them than the list. */
export function CollectionSignButtons(): ReactElement {
  const collection = gState.activeCollection!;
  const lus = collection.getLuArr();
  const isEmpty = lus.length === 0;
  const { availableHeightLessStandardWidths, minAvailableHeightFraction } = params.maxHeight;
  const maxHeight = Math.max(
    getAvailableHeight() - availableHeightLessStandardWidths * standardWidth(),
    minAvailableHeightFraction * getAvailableHeight(),
  );
  return (
    <Div alignItems="center">
      {!isEmpty && (
        <Div makeStandardWidth>
          <Div textId="Vocabulary list" role="heading" {...header} />
          <Div textId="Select a sign to get started" {...subHeader} />
        </Div>
      )}
      <Div makeStandardWidth marginTopCW={16} maxHeightNum={maxHeight} makeScrollable>
        <Div flexDirection="row" flexWrap>
          {lus.map((lu) => (
            <SignButton key={lu.getId()} lu={lu} />
          ))}
        </Div>
        {isEmpty && <Div textId="You haven't added any signs yet" {...emptyText} textAlignCenter />}
        {collection.getIfSelfMade() && (
          <Div marginTopCW={isEmpty ? addSigns.marginTopWhenEmptyCW : addSigns.marginTopCW}>
            <Button
              textId="Add signs"
              widthCW={addSigns.widthCW}
              onPress={() => goPage('CollectionEditPage')}
            />
          </Div>
        )}
        <Div heightCW={params.marginBottomCW} />
      </Div>
      <FadedEnd />
    </Div>
  );
}

function SignButton({ lu }: { lu: LanguageUnit }): ReactElement {
  const shownText = getTruncatedText({
    text: lu.getTranslation(),
    maxLength: params.maxWidthToButton * buttonWidth(),
    boldLevel: text.boldLevel,
    fontSize: fs(text.fontSizeFS),
  });
  return (
    <Div
      labelStaticComp="Sign-button"
      labelDynoComp={lu.getId()}
      {...button}
      putContentCenter
      haptic="Medium"
      onPress={() => openCollectionSign(lu)}
    >
      <Div text={shownText} {...text} />
    </Div>
  );
}
