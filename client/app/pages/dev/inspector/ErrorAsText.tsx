import { Component, type ReactNode } from 'react';
import { Div } from '@/components/generic/Div';
import { consoleViewParams } from './consoleNode';

interface State {
  error?: unknown;
}

/** Error boundary of a node, so that the rest of the tree is still rendered. */
export class ErrorAsText extends Component<{ children: ReactNode }, State> {
  state: State = {};

  static getDerivedStateFromError(error: unknown): State {
    return { error: error ?? 'Unknown error' };
  }

  render(): ReactNode {
    const { error } = this.state;
    if (error === undefined) return this.props.children;
    return <Div text={String(error)} color="#b00020" fontSizeFS={consoleViewParams.fontSizeFS} />;
  }
}
