import type { NativeScrollEvent, NativeSyntheticEvent } from 'react-native';
import { glossTranslationHeight, normalTranslationHeight } from '../conversationUiParams';

/** Maximum distance from the end, in pixels, that counts as being at the end. */
const NEAR_END = 10;
/** A step counts as in view if less than this many pixels of its top are hidden. */
const HIDDEN_PART = 70;

/** The scroll position in a conversation, in pixels. Keeps the same signs in view when all captions are toggled. */
export class ReadingPosition {
  private scroll?: { offset: number; distanceFromEnd: number };
  private readonly steps: { top: number; previousTop?: number }[] = [];

  readonly rememberScroll = ({ nativeEvent }: NativeSyntheticEvent<NativeScrollEvent>) => {
    const { contentOffset, contentSize, layoutMeasurement } = nativeEvent;
    const distanceFromEnd = contentSize.height - (layoutMeasurement.height + contentOffset.y);
    this.scroll = { offset: contentOffset.y, distanceFromEnd };
  };

  rememberStep(index: number, top: number): void {
    this.steps[index] = { top, previousTop: this.steps[index]?.top };
  }

  getIfAtEnd(): boolean {
    return !this.scroll || this.scroll.distanceFromEnd <= NEAR_END;
  }

  /** Returns the scroll offset after captions were toggled in all steps above, or undefined if it is unknown. */
  getOffsetAfterCaptionsChanged(areShown: boolean): number | undefined {
    if (!this.scroll) return undefined;
    const { offset } = this.scroll;
    const stepsAbove = this.steps.findIndex(
      (step) => step?.previousTop !== undefined && step.previousTop - offset > -HIDDEN_PART,
    );
    if (stepsAbove < 0) return undefined;
    const shift = stepsAbove * (glossTranslationHeight() + normalTranslationHeight());
    return areShown ? offset + shift : offset - shift;
  }
}
