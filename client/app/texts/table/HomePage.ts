import type { TextGroup } from './entries';

export const HomePage = {
  Start: { English: 'Continue' },
  'Unit [n]': { English: (n: number) => `Unit ${n}` },
  'Lesson [n]': { English: (n: number) => `Lesson ${n}` },
  '[lesson], done': { English: (lesson: string) => `${lesson}, done` },
  '[lesson], next lesson': { English: (lesson: string) => `${lesson}, next lesson` },
  'Go to the next lesson': {},
  '[n] points': { English: (n: number) => (n === 1 ? '1 point' : `${n} points`) },
  'Streak: [n] days': { English: (n: number) => (n === 1 ? 'Streak: 1 day' : `Streak: ${n} days`) },
  '[n] lessons': { English: (n: number) => (n === 1 ? '1 lesson' : `${n} lessons`) },
  '[n] signs': { English: (n: number) => (n === 1 ? '1 sign' : `${n} signs`) },
} satisfies TextGroup;
