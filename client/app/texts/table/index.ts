// A new text goes into the group of its page or component: `'Its English words': {},` is a whole entry. Add a language
// where its words differ from the id, and a function, at least for English, where a [placeholder] has to be filled.
import type { TextSection } from '@/texts/textSections';
import { ErrorWrapper } from './ErrorWrapper';
import type { TextGroup, TransResult } from './entries';
import { HomePage } from './HomePage';
import { Navigation } from './Navigation';

const groups = { HomePage, ErrorWrapper, Navigation };

type Group = (typeof groups)[keyof typeof groups];
type IdsOf<AnyGroup> = AnyGroup extends unknown ? keyof AnyGroup & string : never;
type EntryOf<Id, AnyGroup = Group> = AnyGroup extends unknown
  ? Id extends keyof AnyGroup
    ? AnyGroup[Id]
    : never
  : never;

/** Every text id that the table holds. */
export type TextId = IdsOf<Group>;

/** What the placeholders of a text need. */
export type TextArgs<Id> = Id extends unknown
  ? EntryOf<Id> extends { English: (...args: infer Args) => TransResult }
    ? Args
    : []
  : never;

/** What looking a text up gives: a string, unless its entry makes sections or lines. */
export type TextOf<Id> = Id extends unknown
  ? EntryOf<Id> extends { English: (...args: never) => infer Result }
    ? Result
    : string
  : never;

/** The same when pairs of stars have become bold sections. */
export type TextWithStarsOf<Id> = Id extends `${string}*${string}*${string}`
  ? TextOf<Id> | TextSection[]
  : TextOf<Id>;

/** All interface texts by group and id. The server can replace whole groups. */
export const clientTranslations: Record<string, TextGroup> = groups;
