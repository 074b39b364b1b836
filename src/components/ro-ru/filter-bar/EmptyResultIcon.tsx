/*
 * Draws a named icon at one height and colour for RefineFilters, which leaves it out when it has
 * no name to give.
 */
import { UIColors } from "@/components/ro-ru/colors";
import { Mixins, Spacing } from "@/components/ro-ru/constants";
import { Icon, type IconName } from "@/components/ro-ru/icon";
import { kitStyleSheet } from "@/components/ro-ru/styles/kitStyleSheet";

/**
 * The 72 is in pixels, turned into rem to follow the root font size.
 */
const { picture } = kitStyleSheet.create({
  picture: { height: Mixins.toRem(72), marginBottom: Spacing.small, color: UIColors.lightest },
});

/** The large pale icon above the message. */
export const EmptyResultIcon = ({ icon }: { icon: IconName }) => (
  <Icon icon={icon} className={kitStyleSheet.css(picture)} />
);
