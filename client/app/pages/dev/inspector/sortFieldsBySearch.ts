import type { Field } from './getFields';

/**
 * Puts fields whose name contains the query first, and functions last within both groups. At the root, earlier matches
 * within the name come first.
 */
export function sortFieldsBySearch(fields: Field[], searchQuery: string, isRoot: boolean): Field[] {
  const query = searchQuery.trim().toLowerCase();
  const getPosition = (name: string) => (query ? name.toLowerCase().indexOf(query) : -1);
  const getGroup = ([name, value]: Field) =>
    (getPosition(name) < 0 ? 2 : 0) + (typeof value === 'function' ? 1 : 0);
  const getPlace = ([name]: Field) => (isRoot ? getPosition(name) : 0);
  return [...fields].sort((a, b) => getGroup(a) - getGroup(b) || getPlace(a) - getPlace(b));
}
