import { Component, type ReactElement } from 'react';
import { Div } from '@/components/generic/Div';
import { ClosedNode } from './ClosedNode';
import { consoleViewParams, type ParentNodeProps } from './consoleNode';
import { type Field, getFields } from './getFields';
import { getRandomColorFromSeed } from './getRandomColorFromSeed';
import { getFieldPath } from './paths';
import { sortFieldsBySearch } from './sortFieldsBySearch';

const { marginCW, nestedScale, fontSizeNameFS } = consoleViewParams;
const divIds = ['d157', 'd158', 'd159'] as const;

/** Shows a record with a box for each field. Search results come first. */
export class Object_ConsoleView extends Component<ParentNodeProps<object>, { isOpen: boolean }> {
  state = { isOpen: !this.props.clickToOpen || this.props.nestCount === 0 };

  render(): ReactElement {
    const { value, nestCount, searchQuery } = this.props;
    const fields = getFields(value);
    const sf = this.props.sf * nestedScale;
    if (!this.state.isOpen) {
      return (
        <ClosedNode
          divIds={divIds}
          memberCount={fields.length}
          kind="obj"
          sf={sf}
          onOpen={() => this.setState({ isOpen: true })}
        />
      );
    }
    return (
      <Div divId="d162" flexDirection flexWrap justifyContent="center">
        {sortFieldsBySearch(fields, searchQuery, nestCount === 0).map((field) => this.field(field, sf))}
      </Div>
    );
  }

  private field([name, value]: Field, sf: number): ReactElement {
    const { renderAny, headerComp, ...props } = this.props;
    return (
      <Div key={name} divId="d160" marginCW={marginCW * sf} putContentTopCenter>
        <Div divId="d161" text={name} fontSizeFS={fontSizeNameFS * sf} textAlignCenter />
        {renderAny({
          ...props,
          value,
          color: getRandomColorFromSeed(name),
          nestCount: props.nestCount + 1,
          path: getFieldPath(props.path, name),
          parentKey: name,
        })}
      </Div>
    );
  }
}
