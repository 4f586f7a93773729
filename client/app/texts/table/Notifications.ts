import type { TextGroup } from './entries';

export const Notifications = {
  "✨ Poof! Let's turn that [n]-day streak into an [m]-day streak. Are you ready?": {
    English: (days: number) =>
      `✨ Poof! Let's turn that ${days}-day streak into an ${days + 1}-day streak. Are you ready?`,
  },
} satisfies TextGroup;
