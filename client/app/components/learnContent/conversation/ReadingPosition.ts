import type { NativeScrollEvent, NativeSyntheticEvent } from 'react-native';
import { glossTranslationHeight, normalTranslationHeight } from '../conversationUiParams';

/** Who is that near to the end of a dialogue is at its end. */
const NEAR_END = 10;
/** A step whose upper edge is hidden by less than that is still being looked at. */
const HIDDEN_PART = 70;

/** Where the learner is in a dialogue, so that the same signs stay in view when all captions come or go. In pixels. */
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

  /** How far to scroll now that each step above has got its captions, or lost them. Nothing where nobody can tell. */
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
