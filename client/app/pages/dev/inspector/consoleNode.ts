import type { ReactElement, ReactNode } from 'react';
import type { Ancestor } from './paths';

/** What every node passes on to those below it. */
export interface ConsoleViewOptions {
  /** Lists, sets and records below the root start closed. */
  clickToOpen?: boolean;
  sortProperties?: boolean;
  diagnoseCircular?: boolean;
  maxCircularReports?: number;
}

/** A value of the inspected tree. */
export interface ConsoleNodeProps extends ConsoleViewOptions {
  value: unknown;
  searchQuery: string;
  /** How many lists, sets and records stand above. */
  nestCount: number;
  /** How many of them are no records. */
  arrNestCount: number;
  color: string;
  /** Scale factor of the texts. */
  sf: number;
  path: string;
  parentKey?: string | number;
  ancestors: Ancestor[];
  headerComp?: ReactNode;
}

/** A node with members. */
export interface ParentNodeProps<Value> extends ConsoleNodeProps {
  value: Value;
  renderAny: (props: ConsoleNodeProps) => ReactElement;
}

export const consoleViewParams = {
  /** Members of a list or set stand smaller than the list. */
  nestedScale: 0.93,
  fontSizeFS: 10,
  fontSizeHintFS: 8,
  fontSizeNameFS: 11,
  marginCW: 4,
  /** Number of members to render. As many more are added when the last one comes into view. */
  memberStep: 37,
  frame: {
    borderColor: 'black',
    paddingCW: 2.5,
    marginCW: 3,
    screenWidthFraction: 0.96,
    nestedFraction: 0.9,
  },
};
