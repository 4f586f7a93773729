import { type ReactElement, useState } from 'react';
import { Div } from '@/components/generic/Div';
import { cw, getAvailableHeight, screenWidth_native } from '@/layout/units';
import { DevSearchField } from '../DevSearchField';
import { ToolButton } from '../ToolButton';
import { cycleParams } from './cycleParams';

const MAX_RESULTS = 50;
const params = { maxWidth: 500, marginHorizontal: 20, marginTop: 60, shadeColor: 'rgba(0, 0, 0, 0.5)' };

interface CycleSearchProps {
  viewIds: string[];
  activeViewId: string;
  onSelect: (viewId: string) => void;
  onClose: () => void;
}

export function getFilteredViewIds(viewIds: string[], query: string): string[] {
  const wanted = query.trim().toLowerCase();
  return viewIds.filter((viewId) => viewId.toLowerCase().includes(wanted)).slice(0, MAX_RESULTS);
}

/** Finds views by any part of their id. A press beside it closes the search. */
export function CycleSearch({ viewIds, activeViewId, onSelect, onClose }: CycleSearchProps): ReactElement {
  const [query, setQuery] = useState('');
  const results = getFilteredViewIds(viewIds, query);
  const { maxWidth, marginHorizontal, marginTop, shadeColor } = params;
  return (
    <Div makeScreenSize position="absolute" topNum={0} leftNum={0}>
      <Div
        makeScreenSize
        position="absolute"
        topNum={0}
        leftNum={0}
        backgroundColor={shadeColor}
        onPress={onClose}
        focusable={false}
        aria-label="Close search"
      />
      <Div
        widthNum={Math.min(maxWidth, screenWidth_native() - 2 * marginHorizontal)}
        maxHeightNum={getAvailableHeight() - 2 * marginTop}
        marginTopNum={marginTop}
        putSelfCenterHorizontal
        backgroundColor="white"
        borderRadiusCW={cycleParams.borderRadiusCW}
        paddingCW={cycleParams.buttonPaddingCW}
      >
        <DevSearchField
          divId="screenCycleSearch"
          placeholder="Search pages, task types, scenarios..."
          value={query}
          fontSizeFS={cycleParams.fontSizeFS}
          onChange={setQuery}
          onEscape={onClose}
          autoFocus
        />
        <Div makeScrollable maxHeightNum={getAvailableHeight() - 2 * marginTop - cw(80)}>
          {results.map((viewId) => (
            <ToolButton
              key={viewId}
              text={viewId}
              isActive={viewId === activeViewId}
              onPress={() => onSelect(viewId)}
            />
          ))}
          {results.length === 0 && <Div text="No results found" fontSizeFS={cycleParams.fontSizeFS} />}
        </Div>
      </Div>
    </Div>
  );
}
