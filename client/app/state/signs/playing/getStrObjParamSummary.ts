interface FieldDumpParams {
  obj: object;
  /** The fields to show. Default: all. */
  params?: string[];
  truthyParamsOnly?: boolean;
  /** Shows only the size of arrays and objects. */
  dontShowObjInternals?: boolean;
}

/** Returns the fields of an object with their values, for error reports. */
export function getStrObjParamSummary(options: FieldDumpParams): string {
  try {
    const { obj, truthyParamsOnly, dontShowObjInternals } = options;
    const values = obj as Record<string, unknown>;
    return (options.params ?? Object.keys(obj))
      .filter((name) => !truthyParamsOnly || values[name])
      .map((name) =>
        dontShowObjInternals
          ? `${name}: ${getShortValue(values[name])}\n`
          : `${name}:\n${getWholeValue(values[name])}\n\n`,
      )
      .join('');
  } catch (error) {
    report('35a4c8285', error);
    return 'summary-str failed';
  }
}

function getShortValue(value: unknown): string {
  if (Array.isArray(value)) return ` ... array (${value.length} elements)`;
  if (typeof value === 'object' && value !== null) return ` ... object (${Object.keys(value).length} keys)`;
  return getWholeValue(value);
}

function getWholeValue(value: unknown): string {
  return typeof value === 'function' ? ' ... function' : JSON.stringify(value, null, 2);
}

const groups: [name: string, fits: (value: unknown) => boolean][] = [
  ['TRUE', (value) => value === true],
  ['FALSE', (value) => value === false],
  ['NUMBER-0', (value) => value === 0],
  ['NUMBER-NON-0', (value) => typeof value === 'number'],
  ['FALSY', (value) => !value],
  ['ARR-EMPTY', (value) => Array.isArray(value) && value.length === 0],
  ['ARR-NON-EMPTY', Array.isArray],
  ['OBJ-EMPTY', (value) => typeof value === 'object' && Object.keys(value!).length === 0],
  ['OBJ-NON-EMPTY', (value) => typeof value === 'object'],
  ['STRING-TRUTHY', (value) => typeof value === 'string'],
  ['FUNCTION', (value) => typeof value === 'function'],
  ['OTHER', () => true],
];
const shownOrder = [
  'TRUE',
  'FALSE',
  'FALSY',
  'NUMBER-NON-0',
  'NUMBER-0',
  ...groups.slice(5).map(([name]) => name),
];

/** Returns the names of an object's fields, grouped by type. */
export function getStrObjParamSummaryType2(obj: object): string {
  try {
    const membersByGroup: Record<string, string[]> = {};
    for (const name in obj) {
      const [group] = groups.find(([, fits]) => fits((obj as Record<string, unknown>)[name]))!;
      membersByGroup[group] ??= [];
      membersByGroup[group].push(`- ${name}`);
    }
    if (!obj) throw new Error('There is no object');
    return shownOrder
      .filter((group) => membersByGroup[group])
      .map((group) => [`${group}:`, ...membersByGroup[group]!].join('\n'))
      .join('\n');
  } catch (error) {
    report('9086e96cee', error);
    return 'summary-str type2 failed';
  }
}
