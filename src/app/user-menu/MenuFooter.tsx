/*
 * Draws the button for signing out, a sentence that leads to support, and the version shown to
 * users. What signing out means is left to the caller's onSignOut.
 */
import { Button } from "@/components/ro-ru/button";
import { UIColors } from "@/components/ro-ru/colors";
import { Spacing, Typography } from "@/components/ro-ru/constants";
import { SupportSentence } from "@/components/ro-ru/contact";
import { kitStyleSheet } from "@/components/ro-ru/styles/kitStyleSheet";
import { settings } from "@/lib/settings";

/**
 * The sentence may wrap even where an element around it forbids it, as white-space is inherited.
 * Its link is set back to one unbroken piece.
 */
const styles = kitStyleSheet.create({
  footer: { padding: Spacing.medium },
  support: {
    margin: `${Spacing.regular} 0 ${Spacing.small}`,
    textAlign: "center",
    whiteSpace: "normal",
    "> a": { whiteSpace: "nowrap" },
  },
  version: { color: UIColors.quiet, fontSize: Typography.sizes.sm, textAlign: "right" },
});

/** The way out, and to help. */
export const MenuFooter = ({ onSignOut }: { onSignOut: () => void }) => {
  const { css } = kitStyleSheet;
  return (
    <div className={css(styles.footer)}>
      <Button color="primary" hollow display="block" onClick={onSignOut}>
        Sign out
      </Button>
      <p className={css(styles.support)}>
        <SupportSentence />
      </p>
      <div className={css(styles.version)}>version {settings.shownVersion}</div>
    </div>
  );
};
