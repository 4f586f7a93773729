const THIS_MACHINE = '127.0.0.1';

/**
 * Returns the fixed log-in code of the test bots, which TEST_LOG_IN sets, as in "tester@example.org:0990". It works on the
 * same machine only, and never on a server that others can reach or that sends real mails.
 */
export function getTestCode(email: string, sender: string): string | undefined {
  const { TEST_LOG_IN = '', MAIL_SERVER, HOST = THIS_MACHINE } = process.env;
  const [address, code] = TEST_LOG_IN.split(':');
  const isPrivate = HOST === THIS_MACHINE && sender === THIS_MACHINE && !MAIL_SERVER;
  return isPrivate && address === email ? code : undefined;
}
