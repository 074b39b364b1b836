import { BaseElement, type BaseElementProps } from "@/components/ra-di";
import { ColorPalette, UIColors } from "@/components/ro-ru/colors";
import { BorderRadius, Mixins, Spacing, Typography } from "@/components/ro-ru/constants";
import { Icon, type IconName } from "@/components/ro-ru/icon";
import { kitStyleSheet } from "@/components/ro-ru/styles/kitStyleSheet";
import { highlight } from "./highlight";

const styles = kitStyleSheet.create({
  link: {
    display: "flex",
    flexDirection: "column",
    alignItems: "center",
    justifyContent: "center",
    gap: Spacing.xxsmall,
    minWidth: 0,
    // Leaves the highlight a little off the slot's edges.
    padding: Spacing.xxsmall,
    backgroundClip: "content-box",
    borderRadius: BorderRadius.xxlarge,
    color: ColorPalette["dark-blue"],
    // The bar's names fit the smallest phone, also with large text.
    fontSize: `min(${Typography.sizes.sm}, 3.4vw)`,
    lineHeight: 1.2,
    ":hover": { textDecoration: "none" },
    // The bar and the drawer cut off what reaches over their edges.
    ":focus-visible": { outlineOffset: "-2px" },
  },
  active: { backgroundColor: highlight, color: UIColors.primary },
  boldTitle: { fontWeight: Typography.weights.bold },
  icon: { width: Mixins.toRem(24), height: Mixins.toRem(24), color: UIColors.primary },
  title: {
    ...Mixins.cutOff,
    maxWidth: `calc(100% + 2 * ${Spacing.xxsmall})`,
  },
});

type ResponsiveMenuItemProps = Omit<BaseElementProps<"a">, "as" | "className" | "title"> & {
  icon: IconName;
  title: string;
  active?: boolean;
  boldTitles?: boolean;
};

/** One section in the phone's bar or drawer: its icon above its name. */
export const ResponsiveMenuItem = ({
  icon,
  title,
  active = false,
  boldTitles = false,
  ...link
}: ResponsiveMenuItemProps) => {
  const { css } = kitStyleSheet;
  return (
    <BaseElement
      as="a"
      {...link}
      aria-current={active ? "page" : undefined}
      className={css(styles.link, active && styles.active, boldTitles && styles.boldTitle)}
    >
      <span className={css(styles.icon)}>
        <Icon icon={icon} />
      </span>
      <span className={css(styles.title)}>{title}</span>
    </BaseElement>
  );
};
