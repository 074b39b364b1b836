/*
 * Shows a heading, a sentence that links to the settings, and the input for the postal code.
 * ZipCodeInput gets neither a value nor a callback, so this component never sees what is typed.
 * TotalZuvu draws it in place of the crop cards while the enterprise has no postal code.
 */
import { dashboardStyles } from "@/components/marketing";
import { Link } from "@/components/ro-ru/link";
import { ZipCodeInput } from "@/components/ro-ru/picker";
import { kitStyleSheet } from "@/components/ro-ru/styles/kitStyleSheet";
import { addressOf } from "@/lib/addressOf";

/** Asks where the farm is, as prices and yields depend on it. */
export const PostalCodePrompt = () => {
  const { css } = kitStyleSheet;
  return (
    <div className={css(dashboardStyles.zipCodePrompt)}>
      <h2 className={css(dashboardStyles.zipCodeHeading)}>Where is your farm located?</h2>
      <p className={css(dashboardStyles.zipCodeText)}>
        Graindel Zuvu uses your postal code to calculate average basis and county yield averages for
        your crops. You can always change this later in your{" "}
        <Link className={css(dashboardStyles.zipCodeLink)} href={addressOf.settings("zuvu")}>
          Zuvu settings
        </Link>
        .
      </p>
      <ZipCodeInput />
    </div>
  );
};
