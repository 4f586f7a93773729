import { getFields } from './getFields';
import {
  type Ancestor,
  findInAncestors,
  getClassName,
  getFieldPath,
  getMemberPath,
  isObject,
  ROOT_PATH,
} from './paths';

/** A reference from an object to one of its ancestors. */
export interface CycleReport {
  nowPath: string;
  loopBackPath: string;
  parentKey?: string | number;
  className?: string;
}

type Member = [key: string | number, value: unknown, path: string];

const MAX_REPORTS = 10;
const MAX_ENTERED_OBJECTS = 5000;

function getMembers(object: object, path: string): Member[] {
  if (Array.isArray(object) || object instanceof Set) {
    return [...object].map((member, index) => [index, member, getMemberPath(path, index)]);
  }
  return getFields(object).map(([name, value]) => [name, value, getFieldPath(path, name)]);
}

/** Returns the paths that lead back to an ancestor. Visits each object once. */
export function findCycleReports(value: unknown, maxReports: number = MAX_REPORTS): CycleReport[] {
  const reports: CycleReport[] = [];
  const branch: Ancestor[] = [];
  const entered = new Set<object>();

  function visit(object: unknown, path: string, parentKey?: string | number): void {
    if (reports.length >= maxReports || entered.size >= MAX_ENTERED_OBJECTS || !isObject(object)) return;
    const above = findInAncestors(object, branch);
    if (above) {
      const className = getClassName(object);
      reports.push({ nowPath: path, loopBackPath: above.path, parentKey, className });
      return;
    }
    if (entered.has(object)) return;
    entered.add(object);
    branch.push({ object, path });
    for (const [key, member, memberPath] of getMembers(object, path)) {
      visit(member, memberPath, key);
      if (reports.length >= maxReports) break;
    }
    branch.pop();
  }

  visit(value, ROOT_PATH);
  return reports;
}
