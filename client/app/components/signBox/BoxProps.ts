import type { ChatStep } from '@/state/content/ChatStep';
import type { ChatStepOption } from '@/state/content/ChatStepOption';
import type { LanguageUnit } from '@/state/content/LanguageUnit';
import type { SignState } from '@/state/signs/playing/SignState';
import type { TaskOption } from '@/state/tasks/TaskOption';

/** How a recording is cut, in percent. What is left out follows from the recording. */
export interface Sizing {
  /** Share of the height that may be cut away. */
  offTop?: number | null;
  offBottom?: number | null;
  /** Share of the width that has to be seen. */
  width?: number | null;
  /** Moves the sign to the right, by a share of the box. */
  leftSkew?: number | null;
}

interface PlayProps {
  /** Stops at the end and offers to play again. Without it the sign starts over by itself. */
  playOnce?: boolean;
  dontAutoplay?: boolean;
  /** In place of the normal speed. */
  videoSpeedMax?: number;
  /** For developers, who compare ways to start. */
  disableSlowInit?: boolean;
}

interface CaptionProps {
  showCaption?: boolean;
  /** Once the active task has been answered. */
  showCaptionOnSubmit?: boolean;
  /** Once the sign has been matched in the active task. */
  showCaptionWhenLuMatched?: boolean;
  /** In place of what the sign means. An empty text hides the caption. */
  caption?: string;
  /** Without it the sign decides between its gloss and its translation. */
  captionsAreInGloss?: boolean;
}

interface IllustrationProps {
  /** What the sign means, as a picture, in place of the sign. */
  showLuIllustration?: boolean;
  replaceIllustrationWithText?: boolean;
  /** The longest text among the boxes that shall have the same font size, and its length. */
  longestIllustrationText?: string;
  lengthOfLongestIllustrationText?: number;
}

interface FrameProps {
  addGreyOutline?: boolean;
  makeRound?: boolean;
  largerBorderRadius?: boolean;
  /** With one of the next two the box is a speech bubble. */
  isUsedInConversation?: boolean;
  isSaidByOtherPerson?: boolean;
  isSaidByUser?: boolean;
  marginTop?: number;
  marginBottom?: number;
  marginLeft?: number;
  marginRight?: number;
}

interface PressProps {
  /** An answer to the active task. */
  isOption?: boolean;
  option?: TaskOption;
  /** An answer in a chat or a conversation. */
  chatStep?: ChatStep;
  chatStepOption?: ChatStepOption;
  /** In place of what the box does when it is pressed. */
  onPress?: () => void;
  hotkeys?: string[];
  noOnPress?: boolean;
  dontShowTurtle?: boolean;
}

interface LayerSwitches {
  sizing?: Sizing;
  /** Shows the whole recording, uncut. */
  addOutlineBox?: boolean;
  dontShowSignImages?: boolean;
  dontShowSignVideos?: boolean;
  replayOverlayColor?: string;
  replayOverlayOpacity?: number;
}

/** Lengths are in pixels. */
export interface BoxProps
  extends PlayProps,
    CaptionProps,
    IllustrationProps,
    FrameProps,
    PressProps,
    LayerSwitches {
  /** Found by the video when it is left out. */
  languageUnit?: LanguageUnit;
  /** One of the recordings of the sign. The first unless given. */
  videoId?: string | null;
  /** One of the two is enough: the other follows from the shape of the recordings. */
  width?: number;
  height?: number;
}

/** What every layer knows: all of the box, and the area that it covers. */
export interface LayerProps extends BoxProps {
  languageUnit: LanguageUnit;
  width: number;
  height: number;
  borderRadius: number;
}

export interface SignLayerProps extends LayerProps {
  videoId: string;
  signState: SignState;
}
