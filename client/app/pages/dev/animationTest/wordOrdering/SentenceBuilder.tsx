import { Component, type ReactElement } from 'react';
import { type GestureResponderEvent, View } from 'react-native';
import { Div } from '@/components/generic/Div';
import { screenWidth_native } from '@/layout/units';
import { waitNMs } from '@/state/time/time';
import { applyMove, type BoxMove, calculateMovesToCorrectAnswer, getKnownWords } from './boxMoves';
import { type Drag, dropWord, getIfClick, moveDrag, startDrag } from './dragging';
import { GlidingBox } from './GlidingBox';
import {
  getSectionHeight,
  getSlotPosition,
  getSourceSectionY,
  layOutOrderingRow,
  type Position,
  rowParams,
} from './rows';
import { getBoxWidth, getTextOptionHeight, wordSet } from './wordSet';

const params = {
  usualGlideMs: 300,
  glideWithinRowMs: 600,
  restAfterMoveMs: 100,
  bottomMargin: 20,
  sideMargin: 10,
  section: { backgroundColor: '#FFFFFF', borderColor: '#D5D7DA', borderWidthNum: 2, borderRadiusNum: 8 },
  sectionLabel: { fontFamily: 'Medium', fontSizeFS: 14, topNum: -30 },
  box: {
    backgroundColor: '#FFFFFF',
    borderColor: '#D5D7DA',
    borderWidthNum: 1,
    borderRadiusCW: 12,
    fontSizeFS: 16,
    color: '#011E2B',
  },
  hole: { backgroundColor: '#EDEFF2', borderRadiusCW: 12 },
  openHoleOpacity: 0.7,
};

interface Props {
  /** Whether words glide after a press. Corrections are always animated. */
  animateClickMovement: boolean;
}

interface State {
  /** The words of the upper row. All others are in their slots in the lower row. */
  ordering: string[];
  drag?: Drag;
  /** Animation durations of the latest correction, by word. */
  glideMsByWord: Record<string, number>;
}

/** The learner presses or drags words into a sentence. */
export class SentenceBuilder extends Component<Props, State> {
  state: State = { ordering: [], glideMsByWord: {} };
  /** The latest state, because several touch events can arrive before React updates `this.state`. */
  private latest = this.state;
  private pressedAt: Position = { x: 0, y: 0 };
  /** Token of the running correction. A new correction or the unmount cancels it. */
  private correction?: object;

  componentWillUnmount(): void {
    this.correction = undefined;
  }

  getCurrentAnswer(): string[] {
    return this.latest.ordering;
  }

  setAnswer(labels: string[]): void {
    this.change(() => ({ ordering: getKnownWords(labels), drag: undefined }));
  }

  /** Moves the words to the right answer, one by one. */
  async animateToCorrectAnswer(labels: string[]): Promise<void> {
    const correction = {};
    this.correction = correction;
    for (const move of calculateMovesToCorrectAnswer(this.latest.ordering, labels)) {
      const isWithinRow = move.from === move.to;
      const glideMs = isWithinRow ? params.glideWithinRowMs : params.usualGlideMs;
      this.executeMove(move, isWithinRow ? wordSet : [move.word], glideMs);
      await waitNMs(glideMs + params.restAfterMoveMs);
      if (this.correction !== correction) return;
    }
  }

  private executeMove(move: BoxMove, gliding: string[], glideMs: number): void {
    this.change(({ ordering, drag }) => {
      // The learner may have moved the word or be dragging it
      const isWhereExpected = ordering.includes(move.word) === (move.from === 'ordering');
      if (!isWhereExpected || drag?.word === move.word) return {};
      const glideMsByWord = Object.fromEntries(gliding.map((word) => [word, glideMs]));
      return { ordering: applyMove(ordering, move), glideMsByWord };
    });
  }

  private change(getChange: (latest: State) => Partial<State>): void {
    this.latest = { ...this.latest, glideMsByWord: {}, ...getChange(this.latest) };
    this.setState(this.latest);
  }

  // Touch events

  private pickUp(word: string, { nativeEvent }: GestureResponderEvent): void {
    this.pressedAt = { x: nativeEvent.pageX, y: nativeEvent.pageY };
    this.change((state) => ({
      drag: startDrag(word, getPositions(state).get(word)!, state.ordering.indexOf(word)),
      ordering: state.ordering.filter((other) => other !== word),
    }));
  }

  private getDistance({ nativeEvent }: GestureResponderEvent): Position {
    return { x: nativeEvent.pageX - this.pressedAt.x, y: nativeEvent.pageY - this.pressedAt.y };
  }

  private readonly handleMove = (event: GestureResponderEvent) => {
    const { x, y } = this.getDistance(event);
    const scale = getScale();
    this.change(({ drag, ordering }) => {
      if (!drag) return {};
      const position = { x: drag.start.x + x / scale, y: drag.start.y + y / scale };
      return { drag: moveDrag(drag, position, ordering) };
    });
  };

  private readonly handleRelease = (event: GestureResponderEvent) => {
    const { x, y } = this.getDistance(event);
    this.drop(Math.hypot(x, y));
  };

  /** Called when the system cancels the touch, for example because of a phone call. Doesn't count as a click. */
  private readonly handleTerminate = () => this.drop(Number.POSITIVE_INFINITY);

  private drop(distance: number): void {
    this.change(({ drag, ordering }) =>
      drag ? { drag: undefined, ordering: dropWord(drag, getIfClick(drag, distance), ordering) } : {},
    );
  }

  private bringBack(word: string): void {
    this.change(({ ordering }) => ({ ordering: ordering.filter((other) => other !== word) }));
  }

  // Rendering

  render(): ReactElement {
    const height = getSourceSectionY() + getSectionHeight() + params.bottomMargin;
    const scale = getScale();
    const positions = getPositions(this.state);
    return (
      <Div widthNum={rowParams.width * scale} heightNum={height * scale}>
        <Div
          widthNum={rowParams.width}
          heightNum={height}
          extraStyleParams={{ transform: [{ scale }], transformOrigin: 'top left', userSelect: 'none' }}
        >
          <SectionBackground label="Ordering Section:" yPosition={0} />
          <SectionBackground label="Available Boxes:" yPosition={getSourceSectionY()} />
          {wordSet.map((word) => this.slot(word))}
          {this.openHole()}
          {wordSet.map((word) => this.box(word, positions.get(word)!))}
        </Div>
      </Div>
    );
  }

  private slot(word: string): ReactElement {
    const isEmpty = this.state.ordering.includes(word);
    return (
      <Hole
        key={word}
        position={getSlotPosition(word)}
        width={getBoxWidth(word)}
        onPressIn={isEmpty ? () => this.bringBack(word) : undefined}
      />
    );
  }

  private openHole(): ReactElement | null {
    const { ordering, drag } = this.state;
    if (!drag?.hole) return null;
    const { holes } = layOutOrderingRow(ordering, drag.hole);
    // A correction may have removed a word from the row
    const position = holes[drag.hole.index] ?? holes.at(-1)!;
    return <Hole position={position} width={drag.hole.width} opacity={params.openHoleOpacity} />;
  }

  private box(word: string, position: Position): ReactElement {
    const { drag, glideMsByWord } = this.state;
    const isDragged = drag?.word === word;
    const usualGlideMs = this.props.animateClickMovement ? params.usualGlideMs : undefined;
    return (
      <GlidingBox
        key={word}
        position={position}
        glideMs={isDragged ? undefined : (glideMsByWord[word] ?? usualGlideMs)}
        zIndex={isDragged ? 3 : glideMsByWord[word] ? 2 : 1}
        onStartShouldSetResponder={() => true}
        onResponderTerminationRequest={() => false}
        onResponderGrant={(event) => this.pickUp(word, event)}
        onResponderMove={this.handleMove}
        onResponderRelease={this.handleRelease}
        onResponderTerminate={this.handleTerminate}
      >
        <Div
          {...params.box}
          text={word}
          putContentCenter
          noWrap
          widthNum={getBoxWidth(word)}
          heightNum={getTextOptionHeight()}
        />
      </GlidingBox>
    );
  }
}

function getPositions({ ordering, drag }: State): Map<string, Position> {
  const inRow = layOutOrderingRow(ordering, drag?.hole).words;
  const positions = new Map(wordSet.map((word) => [word, getSlotPosition(word)]));
  for (const [index, word] of ordering.entries()) positions.set(word, inRow[index]!);
  if (drag) positions.set(drag.word, drag.position);
  return positions;
}

/** Returns the scale at which the rows fit on a phone. */
export function getScale(): number {
  return Math.min(1, (screenWidth_native() - 2 * params.sideMargin) / rowParams.width);
}

function SectionBackground({ label, yPosition }: { label: string; yPosition: number }): ReactElement {
  return (
    <Div
      position="absolute"
      topNum={yPosition}
      widthNum={rowParams.width}
      heightNum={getSectionHeight()}
      {...params.section}
    >
      <Div position="absolute" text={label} {...params.sectionLabel} />
    </Div>
  );
}

interface HoleProps {
  position: Position;
  width: number;
  opacity?: number;
  onPressIn?: () => void;
}

/**
 * Handles touches like the boxes. With a click handler, a tap on a box would also click the slot that the box has left.
 */
function Hole({ position, width, opacity, onPressIn }: HoleProps): ReactElement {
  const style = { position: 'absolute', left: position.x, top: position.y, opacity } as const;
  return (
    <View style={style} onStartShouldSetResponder={() => !!onPressIn} onResponderGrant={onPressIn}>
      <Div widthNum={width} heightNum={getTextOptionHeight()} {...params.hole} />
    </View>
  );
}
