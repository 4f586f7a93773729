import { createTransport } from 'nodemailer';
import { say } from './terminal';

export type SendMail = (to: string, subject: string, text: string) => Promise<void>;

/** Sends by the mail server that MAIL_SERVER names ("smtps://user:password@host"). Without one the terminal shows it. */
export function createSendMail(mailServer = process.env.MAIL_SERVER, from = process.env.MAIL_FROM): SendMail {
  if (!mailServer) {
    return async (to, subject) => say(`To ${to}: ${subject}`);
  }
  const transport = createTransport(mailServer);
  return async (to, subject, text) => {
    await transport.sendMail({ from: from ?? 'ASL Ottel <login@localhost>', to, subject, text });
  };
}
