/*
 * Draws a fixed message under a bell. It checks nothing itself: NotificationList decides when it
 * appears, and leaves it out after an error, when the text would be untrue.
 */
import { GreyColors, UIColors } from "@/components/ro-ru/colors";
import { Mixins, Spacing, Typography } from "@/components/ro-ru/constants";
import { Icon } from "@/components/ro-ru/icon";
import { kitStyleSheet } from "@/components/ro-ru/styles/kitStyleSheet";

/**
 * White space is set here because it is inherited: a nowrap from a surrounding element would keep
 * the text on one line.
 */
const styles = kitStyleSheet.create({
  slate: {
    padding: Spacing.xxlarge,
    color: UIColors.quiet,
    textAlign: "center",
    whiteSpace: "normal",
  },
  icon: { width: Mixins.toRem(40), margin: "0 auto", color: GreyColors.smoke80 },
  title: {
    margin: `${Spacing.small} 0 ${Spacing.xxsmall}`,
    color: UIColors.regular,
    fontSize: Typography.sizes.lg,
  },
});

/** Stands in place of an empty list of alerts. */
export const NoNotifications = () => {
  const { css } = kitStyleSheet;
  return (
    <div className={css(styles.slate)}>
      <Icon icon="alertInactive" className={css(styles.icon)} />
      <h3 className={css(styles.title)}>You're all caught up!</h3>
      <p>When new alerts arrive they'll display here.</p>
    </div>
  );
};
