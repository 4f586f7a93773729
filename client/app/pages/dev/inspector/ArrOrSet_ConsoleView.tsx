import { Component, type ReactElement } from 'react';
import { Div } from '@/components/generic/Div';
import { ClosedNode } from './ClosedNode';
import { consoleViewParams, type ParentNodeProps } from './consoleNode';
import { getMemberPath } from './paths';

const { marginCW, memberStep, nestedScale } = consoleViewParams;
const divIds = ['d163', 'd164', 'd165'] as const;

type Props = ParentNodeProps<unknown[] | Set<unknown>>;

/** Shows a list or a set. Renders more members when the last one scrolls into view. */
export class ArrOrSet_ConsoleView extends Component<Props, { isOpen: boolean; n: number }> {
  state = { isOpen: !this.props.clickToOpen || this.props.nestCount === 0, n: memberStep };

  private readonly incrementN = () => this.setState(({ n }) => ({ n: n + memberStep }));

  render(): ReactElement {
    const { value } = this.props;
    const members = [...value];
    const sf = this.props.sf * nestedScale;
    if (!this.state.isOpen) {
      return (
        <ClosedNode
          divIds={divIds}
          memberCount={members.length}
          kind={Array.isArray(value) ? 'arr' : 'set'}
          sf={sf}
          onOpen={() => this.setState({ isOpen: true })}
        />
      );
    }
    return (
      <Div divId="d167" flexDirection flexWrap justifyContent="center">
        {members.slice(0, this.state.n).map((member, index) => this.member(member, index, sf))}
      </Div>
    );
  }

  private member(value: unknown, index: number, sf: number): ReactElement {
    const { renderAny, headerComp, ...props } = this.props;
    const isLastShown = index === this.state.n - 1;
    return (
      <Div
        key={index}
        divId="d166"
        marginCW={marginCW * sf}
        onInside={isLastShown ? this.incrementN : undefined}
      >
        {renderAny({
          ...props,
          value,
          sf,
          color: 'white',
          nestCount: props.nestCount + 1,
          arrNestCount: props.arrNestCount + 1,
          path: getMemberPath(props.path, index),
          parentKey: index,
        })}
      </Div>
    );
  }
}
