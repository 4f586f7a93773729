import type { ReactElement } from 'react';
import { Div } from '@/components/generic/Div';
import { consoleViewParams } from './consoleNode';

/** Shows a value without members. */
export function Other_ConsoleView({ value, sf }: { value: unknown; sf: number }): ReactElement {
  const text = typeof value === 'function' ? 'function' : String(value);
  return <Div divId="d168" text={text} fontSizeFS={consoleViewParams.fontSizeFS * sf} />;
}
