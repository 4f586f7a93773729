import { gState } from '@/state/core/gState';
import { getRandomPickFromArr } from '@/state/learnFlow/random/getRandomPickFromArr';
import { waitNMs } from '@/state/time/time';

const BUTTON = 'Button ';
const LONGEST_FETCH_MS = 10_000;
const LOOK_AGAIN_MS = 100;

/** What can be pressed now, by its label. */
export function getPressableLabels(beginning = ''): string[] {
  return Object.keys(gState.clickables)
    .filter((label) => label.startsWith(beginning) && gState.clickables[label])
    .sort();
}

/** Presses what has the label. False when it is not on the screen. */
export function tryClickable(label: string): boolean {
  const press = gState.clickables[label];
  console.log(`${press ? 'Trying' : 'No'} "${label}" from ${gState.activePage}`);
  press?.();
  return Boolean(press);
}

/** A page that was never open has to be fetched before its buttons are there. */
export async function pressWhenThere(label: string): Promise<void> {
  const deadline = Date.now() + LONGEST_FETCH_MS;
  while (!gState.clickables[label] && Date.now() < deadline) await waitNMs(LOOK_AGAIN_MS);
  if (!tryClickable(label)) throw new Error(`Could not click ${label}`);
}

/** Presses the first of them that is there. */
export const tryClickables = (...labels: string[]) => labels.some(tryClickable);

/** Where a page has a single button, that leads on. */
export function tryBottomButton(): boolean {
  const [label, ...others] = getPressableLabels(BUTTON);
  return Boolean(label) && others.length === 0 && tryClickable(label);
}

export function requireSubmitButton(): never {
  throw new Error('autoplay: no submit button (Check answer / Continue) found after answering task');
}

export type PickRandomButton = () => boolean;

/** Presses what leads on, whatever it is called here. */
export const goOn = ({ pickRandomButton }: { pickRandomButton: PickRandomButton }) =>
  tryClickable('Button Continue') || tryBottomButton() || pickRandomButton();

/** Tries every button of a page once before it tries one again. */
export function makeRandomButtonPicker(): PickRandomButton {
  const pickedByScreen = new Map<string, Set<string>>();
  return () => {
    const labels = getPressableLabels(BUTTON);
    if (labels.length === 0) return false;
    const screen = [gState.activePage, ...labels].join('|');
    const picked = pickedByScreen.get(screen) ?? new Set();
    pickedByScreen.set(screen, picked);
    const left = labels.filter((label) => !picked.has(label));
    const label = getRandomPickFromArr(left.length > 0 ? left : labels);
    picked.add(label);
    return tryClickable(label);
  };
}

/** Describes the screen for error messages. */
export function describeScreen(page: string = gState.activePage): string {
  return ` | page=${page}${describeClickables()}`;
}

export function describeClickables(): string {
  return ` | clickables=[${getPressableLabels().join(', ')}]`;
}
