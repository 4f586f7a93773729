import type { TextGroup } from './entries';

const inARow = (template: string) => (count: number | string) => template.replace('[n]', String(count));

/** Texts of the screens between the steps of a lesson. */
export const FlowScreens = {
  'Let’s review the exercises you missed!': {},
  'Awesome! You’re working hard and learning new words!': {},
  'Super impressive!': {},
  'Amazing! [n] in a row!': { English: inARow('Amazing! [n] in a row!') },
  'Outstanding! [n] in a row!': { English: inARow('Outstanding! [n] in a row!') },
  'You’re getting good at this!': {},
  'You worked hard and got [n] right in a row!': {
    English: inARow('You worked hard and got [n] right in a row!'),
  },
  'You’re the best!': {},
  'Good effort!': {},
  'Don’t give up!': {},
  'Don’t worry! Mistakes help you learn.': {},
  'Even when you’re wrong, you’re still learning!': {},
  'Mistakes are the best way to learn!': {},
  'You can do it!': {},
} satisfies TextGroup;
