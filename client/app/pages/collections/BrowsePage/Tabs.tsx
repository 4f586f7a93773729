import { Fragment, type ReactElement, useState } from 'react';
import { Div, type DivProps } from '@/components/generic/Div';
import { palette } from '@/layout/palette';
import { buttonWidth } from '@/layout/units';

interface Tab {
  str: string;
  fun: () => void;
  hide?: boolean;
}

interface TabsProps extends Pick<DivProps, 'marginBottomCW' | 'makeScrollable' | 'flexWrap'> {
  arr: Tab[];
  /** The text of the initially selected tab. */
  defaultValue?: string;
  fontSizeFS?: number;
  fontFamilySelected?: string;
  fontFamilyUnselected?: string;
  boldLevelSelected?: number;
  boldLevelUnselected?: number;
}

const params = {
  widthToButtonWidth: 0.95,
  gapCW: 23,
  /** Minimum size of a touch target. */
  minHeightNum: 44,
  /** Padding that keeps the focus ring clear of the letters. It overlaps the gaps. */
  sideRoomNum: 6,
  paddingBottomCW: 6,
  // Borders, since contrast themes show no backgrounds
  selected: {
    color: '#33474F',
    line: { borderColor: palette.yellow.main, extraStyleParams: { borderTopWidth: 3 } },
  },
  unselected: {
    color: 'rgba(1, 30, 43, 0.5)',
    line: { borderColor: '#EDEFF2', extraStyleParams: { borderTopWidth: 1 }, marginTopNum: 2 },
  },
};

/** A row of tabs on a line. */
export function Tabs(props: TabsProps): ReactElement {
  const { arr, defaultValue, marginBottomCW, makeScrollable, flexWrap, fontSizeFS = 13 } = props;
  const [selectedIndex, setSelectedIndex] = useState(() =>
    defaultValue === undefined ? 0 : arr.findIndex(({ str }) => str === defaultValue),
  );
  const baseLine = <Div {...params.unselected.line} />;
  return (
    <Div
      role="tablist"
      widthNum={buttonWidth() * params.widthToButtonWidth + 2 * params.sideRoomNum}
      paddingHorizontalNum={params.sideRoomNum}
      marginBottomCW={marginBottomCW}
      makeScrollable={makeScrollable}
      horizontallyScrollable={makeScrollable}
      flexWrap={flexWrap}
      flexDirection="row"
      alignItems="flex-end"
      overflow="hidden"
    >
      {arr.map(({ str, fun, hide }, index) => {
        const isSelected = index === selectedIndex;
        const { color, line } = isSelected ? params.selected : params.unselected;
        return hide ? null : (
          <Fragment key={str}>
            <Div
              role="tab"
              aria-selected={isSelected}
              minHeightNum={params.minHeightNum}
              paddingHorizontalNum={params.sideRoomNum}
              marginHorizontalNum={-params.sideRoomNum}
              justifyContent="flex-end"
              onPress={() => {
                setSelectedIndex(index);
                fun();
              }}
            >
              <Div
                text={str}
                color={color}
                fontSizeFS={fontSizeFS}
                {...getFont(props, isSelected)}
                paddingBottomCW={params.paddingBottomCW}
              />
              <Div {...line} />
            </Div>
            {index < arr.length - 1 && <Div widthCW={params.gapCW}>{baseLine}</Div>}
          </Fragment>
        );
      })}
      <Div flexGrow>{baseLine}</Div>
    </Div>
  );
}

/** Returns the font of a tab. Bold levels override font families. */
function getFont(props: TabsProps, isSelected: boolean): Pick<DivProps, 'fontFamily' | 'boldLevel'> {
  const { fontFamilySelected, fontFamilyUnselected, boldLevelSelected, boldLevelUnselected } = props;
  const hasFamily = fontFamilySelected || fontFamilyUnselected;
  const hasLevel = boldLevelSelected || boldLevelUnselected;
  if (hasFamily && !hasLevel) {
    return { fontFamily: isSelected ? (fontFamilySelected ?? 'Bold') : fontFamilyUnselected };
  }
  return { boldLevel: isSelected ? (boldLevelSelected ?? 3) : (boldLevelUnselected ?? 2) };
}
