import type { ReactElement } from 'react';
import { Div } from '@/components/generic/Div';
import { screenWidth_native } from '@/layout/units';
import { ArrOrSet_ConsoleView } from './ArrOrSet_ConsoleView';
import { type ConsoleNodeProps, consoleViewParams } from './consoleNode';
import { contentViews, getContentKind } from './content/contentViews';
import { ErrorAsText } from './ErrorAsText';
import { formatDateForConsole } from './formatDateForConsole';
import { Object_ConsoleView } from './Object_ConsoleView';
import { Other_ConsoleView } from './Other_ConsoleView';
import { type Ancestor, findInAncestors, getClassName } from './paths';

const { frame, fontSizeFS } = consoleViewParams;
const TIMESTAMP = /\d{4}-\d{2}-\d{2}T\d{2}:\d{2}:\d{2}(\.\d+)?Z/;

/** Renders a value of the inspected tree with the view for its type. */
export function Any_ConsoleView_native(props: ConsoleNodeProps): ReactElement {
  const { value, color, sf, arrNestCount, headerComp } = props;
  const above = findInAncestors(value, props.ancestors);
  if (above) return <Div divId="d195" text={describeLoop(props, above)} fontSizeFS={fontSizeFS * sf} />;
  return (
    <Div
      divId="d196"
      backgroundColor={color}
      borderWidthNum={1}
      borderColor={frame.borderColor}
      paddingCW={frame.paddingCW * sf}
      marginCW={frame.marginCW}
      maxWidthNum={screenWidth_native() * frame.screenWidthFraction * frame.nestedFraction ** arrNestCount}
      putContentCenter
    >
      {headerComp}
      <ErrorAsText>{renderValue(props)}</ErrorAsText>
    </Div>
  );
}

function describeLoop({ value, path, parentKey }: ConsoleNodeProps, above: Ancestor): string {
  const className = getClassName(value as object);
  const kind = className ? `object of class ${className}` : 'object';
  const key = parentKey === undefined ? '' : ` key=${parentKey}`;
  return `[cycle ${kind}]${key} now=${path} loopBack=${above.path}`;
}

function renderValue(props: ConsoleNodeProps): ReactElement {
  const { value, sf, path } = props;
  if (value instanceof Date) return <DateText divId="d-date" date={value} sf={sf} />;
  if (typeof value === 'string' && TIMESTAMP.test(value) && !Number.isNaN(Date.parse(value))) {
    return <DateText divId="d-date-str" date={value} sf={sf} />;
  }
  if (typeof value !== 'object' || value === null) return <Other_ConsoleView value={value} sf={sf} />;
  const ancestors = [...props.ancestors, { object: value, path }];
  const parentProps = { ...props, ancestors, renderAny: Any_ConsoleView_native };
  if (Array.isArray(value) || value instanceof Set) {
    return <ArrOrSet_ConsoleView {...parentProps} value={value} />;
  }
  const kind = getContentKind(value);
  if (!kind) return <Object_ConsoleView {...parentProps} value={value} />;
  const ContentView = contentViews[kind];
  return <ContentView value={value as never} sf={sf} />;
}

function DateText({ divId, date, sf }: { divId: string; date: Date | string; sf: number }): ReactElement {
  return <Div divId={divId} text={formatDateForConsole(date)} fontSizeFS={fontSizeFS * sf} />;
}
