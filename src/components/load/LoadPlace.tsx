import { UIColors } from "@/components/ro-ru/colors";
import { Spacing, Typography } from "@/components/ro-ru/constants";
import { Link } from "@/components/ro-ru/link";
import { kitStyleSheet } from "@/components/ro-ru/styles/kitStyleSheet";

interface LoadPlaceProps {
  name?: string;
  /** The group of the field or bin, or the buyer's city. */
  group?: string | null;
  href?: string;
}

const { group: groupStyle } = kitStyleSheet.create({
  group: {
    color: UIColors.quiet,
    display: "block",
    fontSize: Typography.sizes.sm,
    marginTop: Spacing.xxxsmall,
  },
});

/** Where a load came from or went to. */
export const LoadPlace = ({ name, group, href }: LoadPlaceProps) => (
  <>
    {href ? <Link href={href}>{name}</Link> : name}
    {group && <span className={kitStyleSheet.css(groupStyle)}>{group}</span>}
  </>
);
