import { Component } from 'react';
import { unregisterTaskAnswerClickables } from './answerClickables';

/** Renders nothing. While it is mounted, bots can find the answers that `register` names. */
export class RegisterAnswers extends Component<{ register: () => void }> {
  componentDidMount(): void {
    this.props.register();
  }

  componentDidUpdate(): void {
    this.props.register();
  }

  componentWillUnmount(): void {
    unregisterTaskAnswerClickables();
  }

  render(): null {
    return null;
  }
}
