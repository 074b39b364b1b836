import { Borders } from "@/components/ro-ru/constants";
import { kitStyleSheet } from "@/components/ro-ru/styles/kitStyleSheet";

const styles = kitStyleSheet.create({
  divider: { border: "none", borderBottom: Borders.regular, height: 0 },
});

/** A line between the parts of a well. */
export const WellDivider = () => <hr className={kitStyleSheet.css(styles.divider)} />;
