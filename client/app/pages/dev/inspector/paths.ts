/** A list, set or record that contains the node, with its path. */
export interface Ancestor {
  object: object;
  path: string;
}

export const ROOT_PATH = '$';
const IDENTIFIER = /^[A-Za-z_$][\w$]*$/;

export const getMemberPath = (path: string, index: number) => `${path}[${index}]`;

export const getFieldPath = (path: string, name: string) =>
  IDENTIFIER.test(name) ? `${path}.${name}` : `${path}[${JSON.stringify(name)}]`;

export function getClassName(object: object): string | undefined {
  return object.constructor?.name || undefined;
}

export const isObject = (value: unknown): value is object =>
  typeof value === 'object' && value !== null && !(value instanceof Date);

/** Returns the nearest ancestor that is the value itself. */
export function findInAncestors(value: unknown, ancestors: Ancestor[]): Ancestor | undefined {
  return isObject(value) ? ancestors.findLast(({ object }) => object === value) : undefined;
}
