import { type ReactElement, useEffect } from 'react';
import { View } from 'react-native';
import { goToHeading } from '@/platform/touch/announce';

/** An invisible page heading for screen readers. */
export function SpokenHeading({ text }: { text: string }): ReactElement {
  useEffect(() => goToHeading(text), [text]);
  return (
    <View accessible role="heading" aria-label={text} style={{ position: 'absolute', width: 1, height: 1 }} />
  );
}
