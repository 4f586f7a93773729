import type { Field } from './getFields';

/**
 * Fields whose name holds the query come first, functions last among their like. At the root, names that begin with the
 * query go before those that hold it further on.
 */
export function sortFieldsBySearch(fields: Field[], searchQuery: string, isRoot: boolean): Field[] {
  const query = searchQuery.trim().toLowerCase();
  const getPosition = (name: string) => (query ? name.toLowerCase().indexOf(query) : -1);
  const getGroup = ([name, value]: Field) =>
    (getPosition(name) < 0 ? 2 : 0) + (typeof value === 'function' ? 1 : 0);
  const getPlace = ([name]: Field) => (isRoot ? getPosition(name) : 0);
  return [...fields].sort((a, b) => getGroup(a) - getGroup(b) || getPlace(a) - getPlace(b));
}
