import { UIColors } from "@/components/ro-ru/colors";
import { Spacing, Typography } from "@/components/ro-ru/constants";
import { Link } from "@/components/ro-ru/link";
import { kitStyleSheet } from "@/components/ro-ru/styles/kitStyleSheet";
import { usePermissions } from "@/hooks";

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

/** Where a load came from or went to, with a link for those who may open its page. */
export const LoadPlace = ({ name, group, href }: LoadPlaceProps) => {
  const { canRead, canWrite } = usePermissions();
  const mayOpen = href?.includes("inventory/") ? canRead("storage") : canWrite("fields");
  return (
    <>
      {href && mayOpen ? <Link href={href}>{name}</Link> : name}
      {group && <span className={kitStyleSheet.css(groupStyle)}>{group}</span>}
    </>
  );
};
