import emailSpellChecker from '@zootools/email-spell-checker';

/** The address that was probably meant, when its domain looks like a slip of the finger. */
export function getEmailSuggestion(text: string | null | undefined): string | null {
  const email = typeof text === 'string' ? text.trim().toLowerCase() : '';
  if (!email) return null;
  const suggestion = emailSpellChecker.run({ email })?.full;
  if (!suggestion || suggestion === email || shouldIgnoreCoToComSuggestion(email, suggestion)) return null;
  return suggestion;
}

/** Many companies have addresses under "co". */
function shouldIgnoreCoToComSuggestion(typed: string, suggested: string): boolean {
  return typed.endsWith('.co') && suggested === `${typed}m`;
}
