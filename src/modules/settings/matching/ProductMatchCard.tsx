/*
 * Draws a match as a card with the machine's name for the input in the header and the products
 * below. `isUnresolved` decides once whether the match is waiting, and that answer sets the red
 * border and header, the button's colour and its label. The card changes nothing itself: the
 * button calls `onEdit`, and the parent opens the editor.
 */
import { Button } from "@/components/ro-ru/button";
import { ColorPalette, GreyColors, UIColors } from "@/components/ro-ru/colors";
import { BorderRadius, Borders, Spacing } from "@/components/ro-ru/constants";
import { Definition, DefinitionList } from "@/components/ro-ru/display";
import { kitStyleSheet } from "@/components/ro-ru/styles/kitStyleSheet";
import { isUnresolved, type ProductMatch } from "./useSortedProductMatches";

const styles = kitStyleSheet.create({
  card: {
    border: Borders.regular,
    borderRadius: BorderRadius.medium,
    display: "flex",
    flexDirection: "column",
    overflow: "hidden",
  },
  header: { backgroundColor: GreyColors.smoke96, padding: Spacing.regular },
  unresolvedCard: { borderColor: ColorPalette["dark-red"] },
  unresolvedHeader: {
    backgroundColor: ColorPalette["dark-red"],
    color: UIColors.white,
    "& dt": { color: UIColors.white },
  },
  body: {
    display: "flex",
    flex: 1,
    flexDirection: "column",
    gap: Spacing.regular,
    justifyContent: "space-between",
    padding: Spacing.regular,
  },
});

/**
 * Fills in for missing values. Names and types use `??`, so just null or undefined are replaced,
 * while `search` and `unitType` use `||`, so an empty text shows "--" as well.
 */
const none = "--";

interface ProductMatchCardProps {
  match: ProductMatch;
  onEdit: () => void;
}

/** What a machine calls an input, and which product that is. */
export const ProductMatchCard = ({ match, onEdit }: ProductMatchCardProps) => {
  const { css } = kitStyleSheet;
  // The product type is read from `matchedProduct` alone. A match with only an `expectedProduct`
  // shows its name under "Auto Match" and "--" under both "Set Match" and "Product Type".
  const { expectedProduct, matchedProduct, search, unitType } = match;
  const isWaiting = isUnresolved(match);
  return (
    <div className={css(styles.card, isWaiting && styles.unresolvedCard)}>
      <div className={css(styles.header, isWaiting && styles.unresolvedHeader)}>
        <DefinitionList>
          <Definition term="Source Name">{search || none}</Definition>
        </DefinitionList>
      </div>
      <div className={css(styles.body)}>
        <DefinitionList>
          <Definition term="Set Match">{matchedProduct?.name ?? none}</Definition>
          <Definition term="Auto Match">{expectedProduct?.name ?? none}</Definition>
          <Definition term="Product Type">{matchedProduct?.type ?? none}</Definition>
          <Definition term="Measurement Type">{unitType || none}</Definition>
        </DefinitionList>
        <Button color={isWaiting ? "danger" : "primary"} display="block" hollow onClick={onEdit}>
          {isWaiting ? "Set Match" : "Edit Match"}
        </Button>
      </div>
    </div>
  );
};
