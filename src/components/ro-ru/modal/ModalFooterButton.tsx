/*
 * Wraps a link in a block as wide as the modal, which makes the whole row its target. The caller's
 * class name and style go to both elements, each after that element's own rule, while all other
 * properties reach the link alone.
 */
import { cx } from "@emotion/css";
import { UIColors } from "@/components/ro-ru/colors";
import { Mixins, Spacing } from "@/components/ro-ru/constants";
import { Link, type LinkProps } from "@/components/ro-ru/link";
import { kitStyleSheet, type StyleRule } from "@/components/ro-ru/styles/kitStyleSheet";

const styles = kitStyleSheet.create({
  block: { display: "block", width: "100%", textAlign: "center" },
  link: { display: "block", padding: Spacing.large, color: UIColors.blue, textAlign: "center" },
});

type ModalFooterButtonProps = Omit<LinkProps, "style"> & { style?: StyleRule };

/** An action as wide as the modal. `className` and `style` reach the block and its link. */
export const ModalFooterButton = ({ className, style, ...link }: ModalFooterButtonProps) => {
  // Worked out once, since the block and the link both take the same result.
  const override = Mixins.getOverrideStyles(style);
  return (
    <div className={cx(kitStyleSheet.css(styles.block, override), className)}>
      <Link {...link} className={cx(kitStyleSheet.css(styles.link, override), className)} />
    </div>
  );
};
