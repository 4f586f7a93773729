import { getFirstLessonEndOfLastActiveDay } from '@/state/notifications/getFirstLessonEndOfLastActiveDay';
import { getIfReadyForRepetition } from '@/state/repetition/getIfReadyForRepetition';
import { getFirstWordAmongNext3LUs } from '@/state/repetition/getLUsForRepetition';
import { trans } from '@/texts/trans';
import type { NotificationTypeEntry, Slot, Wording } from './NotificationType';

const entries: NotificationTypeEntry[] = [
  {
    type: 'Remember Sign',
    fun: (slot) =>
      askForWord('Remember Sign', slot, (word, name) => ({
        header: name ? trans('Hey, [name] ...', name) : trans('Hey ...'),
        subHeader: trans('... do you still remember the sign for [word]? 🤔', word),
      })),
  },
  {
    type: 'Quick Question',
    fun: (slot) =>
      askForWord('Quick Question', slot, (word, name) => ({
        header: name ? trans('[name]! Quick!', name) : trans('Quick!'),
        subHeader: trans("What's the sign for [word]⁉️ Maybe it's time to practice …", word),
      })),
  },
  {
    type: 'Restarting',
    fun: ({ name }) => ({
      header: name ? trans('Hey, [name]!', name) : trans('Hey!'),
      subHeader: trans("Did you know? 💫 Restarting a habit can make it even stronger. Let's go!"),
    }),
  },
  {
    type: 'Its Hard',
    fun: ({ name }) => ({
      header: name ? trans('[name], I get it!', name) : trans('I get it!'),
      subHeader: trans(
        "Learning a new language is hard 😓 Let's get you going again with a quick 5-minute lesson!",
      ),
    }),
  },
  {
    type: 'Missed You',
    fun: ({ name }) => ({
      header: name ? trans('Hi, [name]!', name) : trans('Hi!'),
      subHeader: trans('🐶 I missed you yesterday! Ready to learn some more signs with me?'),
    }),
  },
  {
    type: 'Everybody Slips',
    fun: ({ name }) => ({
      header: name ? trans("Don't worry about it, [name]", name) : trans("Don't worry about it"),
      subHeader: trans('Everybody slips 🤷 The trick is to get right back up again. Ready for a new lesson?'),
    }),
  },
];

/** All of these mention a habit, so learners without a lesson get none. */
export const comebackReminderTypes: NotificationTypeEntry[] = entries.map((entry) => ({
  ...entry,
  fun: (slot) => (getIfHasBeenHere(slot) ? entry.fun(slot) : { cantShowReason: 'Nothing to come back to' }),
}));

function getIfHasBeenHere({ daysFromNow }: Slot): boolean {
  return daysFromNow === undefined || Boolean(getFirstLessonEndOfLastActiveDay());
}

function askForWord(
  type: string,
  { name, wordsToAskFor: words = new Map() }: Slot,
  getWording: (word: string, name?: string) => Wording,
): Wording {
  if (!getIfReadyForRepetition()) return { cantShowReason: 'Not ready repetition' };
  if (!words.has(type)) words.set(type, getFirstWordAmongNext3LUs()?.getTranslation());
  const word = words.get(type);
  return word ? getWording(word, name) : { cantShowReason: 'No next repetition word' };
}
