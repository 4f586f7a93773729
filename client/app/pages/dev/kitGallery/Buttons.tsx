import type { ReactElement } from 'react';
import { Button, type ButtonProps } from '@/components/generic/button/Button';
import { Caption } from './Caption';

const nothing = () => {};

const examples: [string, ButtonProps][] = [
  ['Default', { text: 'Continue' }],
  ['makeYellow', { text: 'Continue', makeYellow: true }],
  ['makeModuleCardYellow', { text: 'Continue', makeModuleCardYellow: true }],
  ['makeBlue', { text: 'Continue', makeBlue: true }],
  ['makeWhite', { text: 'Continue', makeWhite: true }],
  ['showTextOnly', { text: 'Maybe later', showTextOnly: true }],
  ['inactive', { text: 'Check answer', inactive: true }],
  ['inactive, can be pressed', { text: 'Get started', inactive: true, allowPressWhenInactive: true }],
  ['own colours', { text: 'Own colours', backgroundColor: '#7CE0E7', textColor: '#00313F' }],
  ['link', { text: 'Our website', url: 'https://example.org', target: '_blank' }],
  ['gradient', { text: 'Gradient', leftRightGradient: ['#4BC7E6', '#FFCC66'] }],
  ['loading', { text: 'Saving', showLoadingIcon: true }],
  ['emoji as a picture', { text: 'Celebrate', emoji: '🎉' }],
  ['emoji as a text', { text: 'Wave', emoji: '👋' }],
  ['icon on the right', { text: 'Next', iconRight: 'CharetRight' }],
  ['bold part', { text: 'Log in as *Ottel*', boldLevelHighlightedSegments: 5 }],
  ['small', { text: 'Small', sf: 0.8, widthCW: 160 }],
  ['as wide as its text', { text: 'Fits', widthCW: 60, horizontalPaddingCW: 24 }],
  ['long text', { text: 'Remind me to practice every day at the same time in the evening' }],
];

export function Buttons(): ReactElement {
  return (
    <>
      {examples.map(([name, props]) => (
        <Caption key={name} text={name}>
          <Button onPress={nothing} {...props} />
        </Caption>
      ))}
    </>
  );
}
