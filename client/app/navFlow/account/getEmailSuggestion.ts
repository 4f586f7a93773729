import emailSpellChecker from '@zootools/email-spell-checker';

/** Returns a corrected email address when the domain looks mistyped, else null. */
export function getEmailSuggestion(text: string | null | undefined): string | null {
  const email = typeof text === 'string' ? text.trim().toLowerCase() : '';
  if (!email) return null;
  const suggestion = emailSpellChecker.run({ email })?.full;
  if (!suggestion || suggestion === email || shouldIgnoreCoToComSuggestion(email, suggestion)) return null;
  return suggestion;
}

/** Ignores changes of ".co" into ".com", because ".co" is a common domain. */
function shouldIgnoreCoToComSuggestion(typed: string, suggested: string): boolean {
  return typed.endsWith('.co') && suggested === `${typed}m`;
}
