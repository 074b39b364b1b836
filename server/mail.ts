export interface Mail {
  to: string;
  subject: string;
  text: string;
  /** Where the mail's one link leads, if it has one. */
  link?: string;
}

/** No mail leaves this machine: whoever runs the server reads it in the console. */
export const printMail = ({ to, subject, text, link = "" }: Mail) =>
  console.log(`\nMail to ${to}: ${subject}\n${text}\n${link}\n`);
