import { Component } from 'react';
import { unregisterTaskAnswerClickables } from './answerClickables';

/** Draws nothing. While it is on screen, the bots find the answers that `register` names. */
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
