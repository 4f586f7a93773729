import type { TextGroup } from './entries';

/** "an 8-day streak", "a 9-day streak" */
function withArticle(number: number): string {
  return `${/^(8|11$|18$)/.test(String(number)) ? 'an' : 'a'} ${number}`;
}

export const Notifications = {
  "✨ Poof! Let's turn that [n]-day streak into an [m]-day streak. Are you ready?": {
    English: (days: number) =>
      `✨ Poof! Let's turn that ${days}-day streak into ${withArticle(days + 1)}-day streak. Are you ready?`,
  },
} satisfies TextGroup;
