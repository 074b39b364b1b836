/*
 * Draws one link of the side menu inside an `li`, so it belongs in the list of `DesktopMenuItems`.
 * The link opens its address by itself; `onClick` runs before that and needn't navigate. The
 * active section is marked by its style and, for screen readers, by `aria-current`.
 */
import { UIColors } from "@/components/ro-ru/colors";
import { BorderRadius, Mixins, Spacing, Typography } from "@/components/ro-ru/constants";
import { Icon, type IconName } from "@/components/ro-ru/icon";
import { kitStyleSheet } from "@/components/ro-ru/styles/kitStyleSheet";
import { highlight } from "./highlight";

/**
 * The active style repeats its bold weight for hover, because the link's own hover rule would
 * otherwise make the text thinner under the pointer.
 */
const styles = kitStyleSheet.create({
  link: {
    display: "flex",
    alignItems: "center",
    gap: Spacing.small,
    padding: `${Spacing.xsmall} ${Spacing.small}`,
    borderRadius: BorderRadius.large,
    color: UIColors.regular,
    lineHeight: Spacing.medium,
    transition: "background-color 100ms ease-in",
    ":hover": { fontWeight: Typography.weights.medium, textDecoration: "none" },
  },
  active: {
    backgroundColor: highlight,
    color: UIColors.primary,
    fontWeight: Typography.weights.bold,
    ":hover": { fontWeight: Typography.weights.bold },
  },
  icon: { flexShrink: 0, width: Mixins.toRem(20), height: Mixins.toRem(20) },
});

interface DesktopMenuItemProps {
  /**
   * Left out, it counts as false, and `aria-current` is then omitted.
   */
  active?: boolean;
  href: string;
  icon: IconName;
  title: string;
  onClick?: () => void;
}

/** One section in the side menu. */
export const DesktopMenuItem = ({
  active = false,
  href,
  icon,
  title,
  onClick,
}: DesktopMenuItemProps) => {
  const { css } = kitStyleSheet;
  return (
    <li>
      <a
        href={href}
        onClick={onClick}
        aria-current={active ? "page" : undefined}
        className={css(styles.link, active && styles.active)}
      >
        <span className={css(styles.icon)}>
          <Icon icon={icon} />
        </span>
        {title}
      </a>
    </li>
  );
};
