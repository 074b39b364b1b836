import { SupportEmailLink } from "@/components/ro-ru/contact";
import { kitStyleSheet } from "@/components/ro-ru/styles/kitStyleSheet";
import { styles } from "@/components/settings";

const mail = {
  subject: "Having trouble adding user to my account",
  // Room for the user's own words between the lines.
  body: [
    "",
    " We look forward to replying to you! Below is our description of the Graindel Zuvu issue that you encountered:",
    "      ",
    " ",
    " I'm trying to add a person to my Graindel Zuvu account and I'm getting this error message:",
    "      ",
    ' "Someone has already signed up for Graindel Zuvu with this email address. Try using a different address."',
  ].join("\n"),
};

/** Says that somebody else signs in with the address, and who can help. */
export const TakenEmail = () => {
  const { css } = kitStyleSheet;
  return (
    <div>
      <span className={css(styles.errorText)}>Unable to add person</span>
      <span className={css(styles.lightText)}>Still need help? </span>
      <SupportEmailLink mailtoFields={mail}>Contact Customer Success</SupportEmailLink>
    </div>
  );
};
