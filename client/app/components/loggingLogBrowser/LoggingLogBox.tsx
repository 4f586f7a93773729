import { type ReactElement, useState } from 'react';
import { Div } from '@/components/generic/Div';
import type { LogPageEntry } from '@/state/core/logToLogPage';
import { redactSecrets } from '@/state/logging/redactSecrets';
import { getSecondsSince } from '@/state/time/timeSince';
import { logBrowserParams } from './logBrowserParams';

const { box, colors } = logBrowserParams;

/** An entry of the log. A press expands it. */
export function LoggingLogBox({ obj }: { obj: LogPageEntry }): ReactElement {
  const [showMore, setShowMore] = useState(false);
  const [category, ...finerLevels] = obj.categoryLevels ?? [];
  return (
    <Div
      label="e61c16fd1c"
      onPress={() => setShowMore(!showMore)}
      marginVerticalCW={box.marginCW}
      paddingCW={box.paddingCW}
      borderRadiusCW={box.borderRadiusCW}
      backgroundColor="white"
      borderWidthNum={1}
      borderColor={colors.border}
    >
      <Div flexDirection flexWrap gapCW={4}>
        <Div text={category ?? ''} makeBoldest fontSizeFS={box.fontSizeFS} />
        {finerLevels.length > 0 && (
          <Div text={finerLevels.join(' › ')} color={colors.light} fontSizeFS={box.fontSizeFS} />
        )}
      </Div>
      {obj.comment && <Div text={obj.comment} fontSizeFS={box.fontSizeFS} />}
      <Div text={getAge(obj)} color={colors.light} fontSizeFS={box.fontSizeSmallFS} />
      {showMore && (
        <Div
          text={redactSecrets(obj, 2)}
          fontSizeFS={box.fontSizeSmallFS}
          borderWidthNum={1}
          borderColor={colors.border}
          paddingCW={box.paddingCW}
          marginTopCW={box.marginCW}
        />
      )}
    </Div>
  );
}

const getAge = ({ when }: LogPageEntry) => (when ? `${Math.round(getSecondsSince(when)!)}s ago` : '—');
