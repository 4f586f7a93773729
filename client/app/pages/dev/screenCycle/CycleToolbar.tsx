import type { ReactElement } from 'react';
import { Div } from '@/components/generic/Div';
import { screen } from '@/platform/device/screen';
import { copyTextToClipboard } from '@/platform/outside/clipboard';
import { setFlashMessage } from '@/state/core/setFlashMessage';
import { ToolButton } from '../ToolButton';
import { buildCycleContextText } from './buildCycleContextText';
import { cycleIntervalsMs } from './CycleAutoplay';
import { cycleParams } from './cycleParams';
import type { ScreenCycle } from './ScreenCycle';

interface CycleToolbarProps {
  cycle: ScreenCycle;
  onPressPrevious: () => void;
  onPressNext: () => void;
  onPressSearch: () => void;
}

export function CycleToolbar(props: CycleToolbarProps): ReactElement {
  const { cycle } = props;
  const { player, viewId, page, phase, viewIds } = cycle;
  const status = `viewId: ${viewId}${page ? `  →  ${page}` : ''}  (${phase})`;
  const counter = `${cycle.getIndex() + 1} / ${viewIds.length}`;
  const { fontSizeFS, color, backgroundColor, borderRadiusCW, gapCW } = cycleParams;
  return (
    <Div
      role="toolbar"
      aria-label="Screen cycle"
      aria-busy={!cycle.isLoaded}
      putSelfCenterHorizontal
      backgroundColor={backgroundColor}
      borderRadiusCW={borderRadiusCW}
      alignItems="center"
      paddingHorizontalCW={gapCW}
      maxWidthNum={screen.width}
    >
      <Div flexDirection="row" alignItems="center" gapCW={gapCW}>
        {!player.autoPlay && <ToolButton text="‹" name="Previous" onPress={props.onPressPrevious} />}
        <Div text={counter} fontSizeFS={fontSizeFS} color={color} noWrap />
        {!player.autoPlay && <ToolButton text="›" name="Next" onPress={props.onPressNext} />}
        <ToolButton text="Copy context" onPress={() => copyContext(cycle)} />
        {!player.autoPlay && <ToolButton text="🔍" name="Search" onPress={props.onPressSearch} />}
        <PlayButtons cycle={cycle} />
        <ToolButton text="✕" name="Close screen cycle" onPress={() => cycle.exit()} />
      </Div>
      <Div text={status} fontSizeFS={fontSizeFS} color={color} numberOfLines={2} textAlignCenter />
    </Div>
  );
}

function PlayButtons({ cycle }: { cycle: ScreenCycle }): ReactElement {
  const { player, redraw } = cycle;
  const press = (action: () => void) => () => {
    action();
    redraw();
  };
  if (!player.autoPlay) {
    return <ToolButton text={'Play ▶\uFE0E'} name="Play" onPress={press(() => player.startAutoPlay())} />;
  }
  return (
    <>
      {cycleIntervalsMs.map((intervalMs) => (
        <ToolButton
          key={intervalMs}
          text={`${intervalMs / 1000}s`}
          isActive={player.autoPlayIntervalMs === intervalMs}
          onPress={press(() => player.setAutoPlayInterval(intervalMs))}
        />
      ))}
      <ToolButton text="Pause ⏸" name="Pause" onPress={press(() => player.stopAutoPlay())} />
    </>
  );
}

async function copyContext(cycle: ScreenCycle): Promise<void> {
  const text = buildCycleContextText(cycle);
  const isCopied = await copyTextToClipboard(text);
  setFlashMessage(isCopied ? 'Context copied' : 'Copy failed', isCopied ? 2000 : 2500);
  console.log(`[DevScreenCycleOverlay context]\n${text}`);
}
