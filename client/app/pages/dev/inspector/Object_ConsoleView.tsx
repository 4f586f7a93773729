import { type ReactElement, useState } from 'react';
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
export function Object_ConsoleView(props: ParentNodeProps<object>): ReactElement {
  const { value, nestCount, searchQuery, clickToOpen } = props;
  const [isOpen, setIsOpen] = useState(!clickToOpen || nestCount === 0);
  const fields = getFields(value);
  const sf = props.sf * nestedScale;
  if (!isOpen) {
    return (
      <ClosedNode
        divIds={divIds}
        memberCount={fields.length}
        kind="obj"
        sf={sf}
        onOpen={() => setIsOpen(true)}
      />
    );
  }
  return (
    <Div divId="d162" flexDirection flexWrap justifyContent="center">
      {sortFieldsBySearch(fields, searchQuery, nestCount === 0).map((field) => renderField(field, sf, props))}
    </Div>
  );
}

function renderField([name, value]: Field, sf: number, parent: ParentNodeProps<object>): ReactElement {
  const { renderAny, headerComp, ...props } = parent;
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
