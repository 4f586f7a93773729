import { type ReactElement, useEffect } from 'react';
import { View } from 'react-native';
import { goToHeading } from '@/platform/touch/announce';

/** The heading of a page that shows by its looks what it is. Only those who listen meet it. */
export function SpokenHeading({ text }: { text: string }): ReactElement {
  useEffect(() => goToHeading(text), [text]);
  return (
    <View accessible role="heading" aria-label={text} style={{ position: 'absolute', width: 1, height: 1 }} />
  );
}
