/*
 * Fills a blank slate with an icon, the refusal and advice on whom to ask. It takes no props and
 * checks no permission: whoever draws it has decided that already.
 */
import { GreyColors } from "@/components/ro-ru/colors";
import { Typography } from "@/components/ro-ru/constants";
import { BlankSlate } from "@/components/ro-ru/display";
import { Icon } from "@/components/ro-ru/icon";
import { kitStyleSheet } from "@/components/ro-ru/styles/kitStyleSheet";

/**
 * `message` has no bottom margin, so the gap between the two paragraphs is the top margin of
 * `advice`, measured in its own font size.
 */
const styles = kitStyleSheet.create({
  icon: { maxWidth: "7em", margin: "0 auto", color: GreyColors.smoke90 },
  message: {
    margin: "1em 0 0",
    fontSize: Typography.sizes.xl,
    fontWeight: Typography.weights.medium,
  },
  advice: { margin: "1em 0", fontSize: Typography.sizes.lg, lineHeight: "1.5em" },
});

/** Says that the user may not see the content that would stand here. */
export const RestrictedAccessBlankslate = () => {
  const { css } = kitStyleSheet;
  return (
    <BlankSlate>
      <Icon icon="error" className={css(styles.icon)} />
      <p className={css(styles.message)}>You do not have access to this feature.</p>
      <p className={css(styles.advice)}>Contact your farm administrator to request access.</p>
    </BlankSlate>
  );
};
