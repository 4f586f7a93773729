/** Separates the page or task type from its mode: "LessonPage__chat~lesson". */
export const DEV_SCENARIO_VIEW_ID_SEPARATOR = '__';

export const DEFAULT_MODE = '(default)';
const DEFAULT_MODE_ID = 'default';

export interface ScenarioParts {
  target: string;
  targetType: 'page' | 'taskType';
  modeLabel?: string;
  hasMultipleModes?: boolean;
}

/** Decodes an id from a URL, which can be encoded more than once. */
export function cleanStr(value?: string | null): string {
  const text = (value ?? '').trim();
  try {
    const decoded = decodeURIComponent(text);
    return decoded === text ? text : cleanStr(decoded);
  } catch {
    return text;
  }
}

export function splitTargetAndMode(id?: string | null): { target: string; mode: string } {
  const [target, ...mode] = cleanStr(id).split(DEV_SCENARIO_VIEW_ID_SEPARATOR);
  return { target: target!.trim(), mode: mode.join(DEV_SCENARIO_VIEW_ID_SEPARATOR).trim() };
}

export function encodeDevScenarioModeId(label?: string | null): string {
  const text = cleanStr(label);
  return text === DEFAULT_MODE ? DEFAULT_MODE_ID : text.replace(/\s+/g, '~');
}

export function decodeDevScenarioModeId(modeId?: string | null): string {
  const text = cleanStr(modeId);
  return text === DEFAULT_MODE_ID ? DEFAULT_MODE : text.replaceAll('~', ' ');
}

/** Returns the id of a scene. Omits the default mode, except for pages with several modes. */
export function buildDevScenarioViewId(parts: ScenarioParts): string {
  const target = cleanStr(parts.target);
  const mode = encodeDevScenarioModeId(parts.modeLabel) || DEFAULT_MODE_ID;
  const isNamed = mode !== DEFAULT_MODE_ID || (parts.targetType === 'page' && parts.hasMultipleModes);
  return target && isNamed ? target + DEV_SCENARIO_VIEW_ID_SEPARATOR + mode : target;
}
