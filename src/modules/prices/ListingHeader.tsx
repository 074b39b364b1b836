/*
 * Draws a crop's badge beside its name, with a rule underneath.
 */
import type { CommodityFragment } from "@/collection/graphql/generated";
import { Borders, Spacing } from "@/components/ro-ru/constants";
import { CropBadge } from "@/components/ro-ru/crop-badge";
import { kitStyleSheet } from "@/components/ro-ru/styles/kitStyleSheet";

interface ListingHeaderProps {
  /**
   * Only these three fields are read, so a caller can pass a whole commodity or a small object
   * made for the purpose.
   */
  commodity: Pick<CommodityFragment, "abbr" | "color" | "name">;
  /** Follows the name. */
  subject?: string;
}

const styles = kitStyleSheet.create({
  header: {
    alignItems: "center",
    borderBottom: Borders.regular,
    display: "flex",
    gap: Spacing.small,
    paddingBottom: Spacing.small,
  },
  title: { margin: 0 },
});

/** The head of a table with the prices of one crop. */
export const ListingHeader = ({ commodity, subject = "" }: ListingHeaderProps) => {
  const { css } = kitStyleSheet;
  // Name and subject are joined by a space: "Corn" and "Futures" give "Corn Futures". Without a
  // subject the space would be left at the end, and trim takes it off.
  return (
    <div className={css(styles.header)}>
      <CropBadge abbr={commodity.abbr} color={commodity.color} />
      <h3 className={css(styles.title)}>{`${commodity.name} ${subject}`.trim()}</h3>
    </div>
  );
};
