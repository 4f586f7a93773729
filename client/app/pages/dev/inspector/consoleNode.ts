import type { ReactElement, ReactNode } from 'react';
import type { Ancestor } from './paths';

/** Options that each node passes on to its members. */
export interface ConsoleViewOptions {
  /** Whether lists, sets and records start collapsed. The root is always expanded. */
  clickToOpen?: boolean;
  sortProperties?: boolean;
  diagnoseCircular?: boolean;
  maxCircularReports?: number;
}

/** A value of the inspected tree. */
export interface ConsoleNodeProps extends ConsoleViewOptions {
  value: unknown;
  searchQuery: string;
  /** Nesting depth. */
  nestCount: number;
  /** Nesting depth, counting only lists and sets. */
  arrNestCount: number;
  color: string;
  /** Scale factor of the texts. */
  sf: number;
  path: string;
  parentKey?: string | number;
  ancestors: Ancestor[];
  headerComp?: ReactNode;
}

/** A list, set or record. */
export interface ParentNodeProps<Value> extends ConsoleNodeProps {
  value: Value;
  renderAny: (props: ConsoleNodeProps) => ReactElement;
}

export const consoleViewParams = {
  /** Scale of members relative to their list or set. */
  nestedScale: 0.93,
  fontSizeFS: 10,
  fontSizeHintFS: 8,
  fontSizeNameFS: 11,
  marginCW: 4,
  /** Number of members to render at first, and to add when the last one scrolls into view. */
  memberStep: 37,
  frame: {
    borderColor: 'black',
    paddingCW: 2.5,
    marginCW: 3,
    screenWidthFraction: 0.96,
    nestedFraction: 0.9,
  },
};
