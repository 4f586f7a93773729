const THIS_MACHINE = '127.0.0.1';

/**
 * Bots log in with one address and one code, "tester@example.org:0990", say, which TEST_LOG_IN names. Both
 * are good on the same machine only: never where others reach the server, or where it sends real mails.
 */
export function getTestCode(email: string, sender: string): string | undefined {
  const { TEST_LOG_IN = '', MAIL_SERVER, HOST = THIS_MACHINE } = process.env;
  const [address, code] = TEST_LOG_IN.split(':');
  const isPrivate = HOST === THIS_MACHINE && sender === THIS_MACHINE && !MAIL_SERVER;
  return isPrivate && address === email ? code : undefined;
}
