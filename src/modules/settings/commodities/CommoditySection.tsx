/*
 * Shows a titled section of commodity cards, cut to the first ten until the user asks for all. The
 * parent decides through `abridge` whether cutting is allowed, and the section remembers whether
 * it has been expanded. The list element is drawn even when it has no cards, next to the text that
 * says nothing matched.
 */
import type { CommodityFragment } from "@/collection/graphql/generated";
import { Button } from "@/components/ro-ru/button";
import { Spacing } from "@/components/ro-ru/constants";
import { kitStyleSheet } from "@/components/ro-ru/styles/kitStyleSheet";
import { PlaceholderText, SectionContainer, styles as settingsStyles } from "@/components/settings";
import { useBoolean } from "@/hooks";
import { CommodityCard } from "./CommodityCard";

/** How many cards a section shows before somebody asks for all. */
const ABRIDGED_AMOUNT = 10;

/**
 * A card column is at least 300px or 34% of the width, whichever is more, but never wider than the
 * list. Three times 34% exceeds the whole, so there are at most two columns: 1200px gives a
 * minimum of 408px and two columns, while 250px gives one column of 250px.
 */
const styles = kitStyleSheet.create({
  header: {
    alignItems: "center",
    display: "flex",
    flexWrap: "wrap",
    gap: Spacing.xsmall,
    justifyContent: "space-between",
    marginBottom: Spacing.xsmall,
  },
  heading: { margin: 0 },
  cards: {
    display: "grid",
    gap: "10px",
    gridTemplateColumns: "repeat(auto-fill, minmax(min(100%, max(300px, 34%)), 1fr))",
    listStyle: "none",
    margin: `0 0 ${Spacing.regular}`,
    padding: 0,
  },
  more: { textAlign: "center" },
});

interface CommoditySectionProps {
  title: string;
  description: string;
  commodities: readonly CommodityFragment[];
  /** A long list may be cut until somebody asks for all. */
  abridge: boolean;
  onEdit: (commodity: CommodityFragment) => void;
  /** Without it there is no button that adds one. */
  onAdd?: () => void;
}

export const CommoditySection = ({
  abridge,
  commodities,
  description,
  onAdd,
  onEdit,
  title,
}: CommoditySectionProps) => {
  // Just the switch to "on" is taken, so a section once expanded stays so while it is mounted,
  // also after a search has come and gone.
  const [isWhole, { on: showAll }] = useBoolean();
  // Ten commodities are shown whole without a button; eleven give ten cards and "Show all 11".
  const isCut = abridge && !isWhole && commodities.length > ABRIDGED_AMOUNT;
  // `slice` takes from the front, so the order that the parent chose decides which cards are seen
  // first.
  const shown = isCut ? commodities.slice(0, ABRIDGED_AMOUNT) : commodities;
  const { css } = kitStyleSheet;
  return (
    <SectionContainer>
      <header className={css(styles.header)}>
        <h2 className={css(styles.heading)}>{title}</h2>
        {onAdd && (
          <Button color="secondary" onClick={onAdd}>
            + Add custom commodity
          </Button>
        )}
      </header>
      <p className={css(settingsStyles.copyText, settingsStyles.rowBorderBottom)}>{description}</p>
      {shown.length === 0 && (
        <PlaceholderText>No matching commodities where found.</PlaceholderText>
      )}
      <ul className={css(styles.cards)}>
        {shown.map((commodity) => (
          <CommodityCard
            commodity={commodity}
            key={commodity.id}
            onEdit={() => onEdit(commodity)}
          />
        ))}
      </ul>
      {isCut && (
        <div className={css(styles.more)}>
          <Button color="primary" link onClick={showAll}>
            Show all {commodities.length}
          </Button>
        </div>
      )}
    </SectionContainer>
  );
};
