import type { ReactNode } from 'react';
import { Div } from '@/components/generic/Div';
import { build } from '@/platform/device/build';

/** A text by which developers find the code. Only in development builds. */
export function DevCopyText({ text }: { text: string }): ReactNode {
  if (!build.isDev) return null;
  return (
    <Div divId="d197-native">
      <Div divId="d198-native" text={text} />
    </Div>
  );
}
