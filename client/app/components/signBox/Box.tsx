import { Component, type ReactNode } from 'react';
import { View } from 'react-native';
import { Div } from '@/components/generic/Div';
import type { LanguageUnit } from '@/state/content/LanguageUnit';
import { getLUFromVideoId } from '@/state/content/languageUnits';
import type { BoxProps } from './BoxProps';
import { getBoxFrame } from './cut/boxFrame';
import { getHeightAndWidthOfSign } from './cut/getHeightAndWidthOfSign';
import { IllustrationLayers } from './layers/IllustrationLayers';
import { SignLayers } from './layers/SignLayers';

const redrawingProps = [
  'width',
  'height',
  'videoId',
  'videoSpeedMax',
  'playOnce',
  'dontAutoplay',
  'languageUnit',
  'showLuIllustration',
  'showCaption',
  'showCaptionOnSubmit',
  'showCaptionWhenLuMatched',
] as const;

/**
 * Every sign that a learner sees is in such a box: its video, what it means, what a press on it does. It draws itself
 * anew for a few of its properties only, so that the videos don't stutter; whoever changes another one gives it a new key.
 */
export class Box extends Component<BoxProps> {
  shouldComponentUpdate(next: BoxProps): boolean {
    return redrawingProps.some((name) => next[name] !== this.props[name]);
  }

  render(): ReactNode {
    const { props } = this;
    const frame = getBoxFrame(props, getHeightAndWidthOfSign(props));
    return (
      <View style={frame.style}>
        <View style={frame.innerStyle}>{drawContent({ ...props, ...frame.inner })}</View>
      </View>
    );
  }
}

function drawContent(props: BoxProps & { width: number; height: number; borderRadius: number }): ReactNode {
  const languageUnit = props.languageUnit ?? (props.videoId ? getLUFromVideoId(props.videoId) : undefined);
  if (!languageUnit) return drawPlaceholder(props.videoId);
  if (languageUnit.objectType !== 'LanguageUnit') throw new Error('127bd8b46f');
  if (props.showLuIllustration) return <IllustrationLayers {...props} languageUnit={languageUnit} />;

  const videoId = props.videoId || languageUnit.getVideoId();
  if (!videoId) throw new Error(`b3aa2db043,  ${languageUnit.getId()}`);
  return (
    <SignLayers
      key={getPlayIdentity(props, languageUnit, videoId)}
      {...props}
      languageUnit={languageUnit}
      videoId={videoId}
    />
  );
}

/** Another sign, or one that plays differently, begins from the start. */
function getPlayIdentity(props: BoxProps, languageUnit: LanguageUnit, videoId: string): string {
  const { playOnce, dontAutoplay, videoSpeedMax } = props;
  return [languageUnit.getId(), videoId, playOnce, dontAutoplay, videoSpeedMax].join(' | ');
}

/** The course is checked for this. A learner should never see it, and we want to know when one does. */
function drawPlaceholder(videoId?: string | null): ReactNode {
  const text = videoId ? `LU not found for ${videoId}` : 'Loading... no videoId';
  report(text);
  return <Div text={text} />;
}

globalThis.Box = Box;
