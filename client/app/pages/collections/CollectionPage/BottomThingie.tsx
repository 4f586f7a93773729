import type { ReactElement } from 'react';
import type { AssetId } from '@/assets/assets';
import { Div } from '@/components/generic/Div';
import { SubComponent } from '@/components/generic/SubComponent';
import { cw, screenWidth_native, standardWidth } from '@/layout/units';
import { onPressTurtleIcon } from '@/lessonActions/onPressTurtleIcon';
import { goPage } from '@/navFlow/goPage';
import { startAddingSigns } from '@/state/collections/LocalState_CollectionEdit';
import { setOrRemoveAsFavourite } from '@/state/collections/setOrRemoveAsFavourite';
import { gState } from '@/state/core/gState';
import type { TextId } from '@/texts/table';
import { bottomBarHeight } from './bottomBarHeight';
import { onPressCollectionRepetition } from './CollectionRepetitionSheet';
import { collectionBottomBarParams } from './collectionPageParams';

interface BottomThingieProps {
  variant?: 'SIGN_LIST' | 'SIGN_OPEN';
  openShareScreen: () => void;
}

const { paddingHorizontalCW, marginsOfPageCW, element, iconBoxCW, iconCW, label } = collectionBottomBarParams;

/** The bottom bar of a collection: actions for the collection, or for its open sign. */
export class BottomThingie extends SubComponent<BottomThingieProps> {
  subTo = 'Speed-button was pressed' as const;

  private readonly pressFavourite = () => {
    setOrRemoveAsFavourite(gState.activeCollection!);
    this.forceUpdate();
  };

  render(): ReactElement {
    return (
      <Div makeScreenWidth heightNum={bottomBarHeight()} alignItems="center" backgroundColor="white">
        <Div
          // On large screens, as wide as the rest of the page
          widthNum={Math.min(screenWidth_native(), standardWidth() + cw(marginsOfPageCW))}
          flexGrow
          paddingHorizontalCW={paddingHorizontalCW}
          flexDirection="row"
          justifyContent="space-between"
          alignItems="center"
        >
          {this.props.variant === 'SIGN_OPEN' ? this.elementsOfSign() : this.elementsOfList()}
        </Div>
      </Div>
    );
  }

  private elementsOfList(): ReactElement {
    const collection = gState.activeCollection;
    const isFavourite = !!gState.statsObject?.getIfFavourited(collection?.getId() ?? '');
    return (
      <>
        <Element iconId="Share" textId="Share" onPress={this.props.openShareScreen} />
        {collection?.getIfSelfMade() ? (
          <Element iconId="PlusIcon" textId="Add sign" onPress={openCollectionEditPage} />
        ) : (
          <Element
            iconId={isFavourite ? 'HeartFavoriteActive' : 'HeartFavoriteNonActive'}
            textId="Favorite"
            isOn={isFavourite}
            onPress={this.pressFavourite}
          />
        )}
      </>
    );
  }

  private elementsOfSign(): ReactElement {
    const isSlow = gState.speedButtonIsSelected;
    return (
      <>
        <Element iconId="Weights" textId="Practice" onPress={onPressCollectionRepetition} />
        <Element
          iconId={isSlow ? 'TurtleActive' : 'TurtleInactive'}
          textId="Speed [sign speed]"
          isOn={!!isSlow}
          onPress={onPressTurtleIcon}
        />
      </>
    );
  }
}

export function openCollectionEditPage(): void {
  startAddingSigns();
  goPage('CollectionEditPage');
}

interface ElementProps {
  iconId: AssetId;
  textId: TextId;
  /** State of a switch. Undefined for buttons. */
  isOn?: boolean;
  onPress: () => void;
}

function Element({ iconId, textId, isOn, onPress }: ElementProps): ReactElement {
  return (
    <Div
      {...element}
      alignItems="center"
      haptic="Medium"
      role={isOn === undefined ? undefined : 'switch'}
      aria-checked={isOn}
      onPress={onPress}
    >
      <Div sizeCW={iconBoxCW} putContentCenter>
        <Div sourceId={iconId} heightCW={iconCW} />
      </Div>
      <Div textId={textId} {...label} textAlignCenter />
    </Div>
  );
}
