/*
 * Draws a fixed notice of a camera icon, a heading and a line of help text. It takes no props and
 * keeps no state, so whoever shows it decides when there is no imagery. The three children are
 * placed by the names of their grid areas, not by their order in the markup.
 */
import { GreyColors, UIColors } from "@/components/ro-ru/colors";
import { BorderRadius, Spacing, Typography } from "@/components/ro-ru/constants";
import { SupportEmailLink } from "@/components/ro-ru/contact";
import { IconContainer } from "@/components/ro-ru/icon";
import { kitStyleSheet } from "@/components/ro-ru/styles/kitStyleSheet";
import { phone } from "@/components/ro-ru/styles/mediaQueries";

/**
 * The icon spans both rows at the left, and under the phone query stands between heading and text
 * in a single column. An area that is renamed must change in both templates and in the child's
 * style. `minmax(0, 1fr)` lets the text column become narrower than its longest word.
 */
const styles = kitStyleSheet.create({
  slate: {
    columnGap: Spacing.large,
    display: "grid",
    gridTemplate: '"icon heading" auto "icon text" 1fr / auto minmax(0, 1fr)',
    margin: "0 auto",
    maxWidth: "60rem",
    rowGap: Spacing.xsmall,
    [phone]: {
      gridTemplate: '"heading" auto "icon" auto "text" auto / minmax(0, 1fr)',
      rowGap: Spacing.regular,
    },
  },
  icon: {
    alignItems: "center",
    backgroundColor: GreyColors.smoke95,
    borderRadius: BorderRadius.medium,
    boxSizing: "border-box",
    color: UIColors.quiet,
    display: "flex",
    gridArea: "icon",
    justifyContent: "center",
    minHeight: "5rem",
    minWidth: "5rem",
  },
  heading: { fontSize: Typography.sizes.xl, gridArea: "heading", lineHeight: 1.2, margin: 0 },
  text: { gridArea: "text", lineHeight: 1.5, margin: 0 },
});

/** Stands where there will be satellite pictures once one was taken. */
export const ImageryBlankSlate = () => {
  const { css } = kitStyleSheet;
  return (
    <div className={css(styles.slate)}>
      <div className={css(styles.icon)}>
        <IconContainer icon="camera" size="xxxlarge" />
      </div>
      <h3 className={css(styles.heading)}>Coming soon</h3>
      <p className={css(styles.text)}>
        Imagery is typically available within 24 hours. Need help? Contact our support team at{" "}
        <SupportEmailLink />.
      </p>
    </div>
  );
};
