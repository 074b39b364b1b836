/*
 * Draws one commodity as a list item with its badge, name and usual yield unit. The unit is looked
 * up by the value stored with the commodity, and the edit button depends on the user's permission.
 * What editing means is left to the parent, which passes `onEdit`. The root is an `li`, so the
 * card belongs inside a list.
 */
import { useCommodityCustomaryUnits } from "@/collection/graphql/commodities";
import type { CommodityFragment } from "@/collection/graphql/generated";
import { Button } from "@/components/ro-ru/button";
import { BorderRadius, Borders, Spacing } from "@/components/ro-ru/constants";
import { CropBadge } from "@/components/ro-ru/crop-badge";
import { kitStyleSheet } from "@/components/ro-ru/styles/kitStyleSheet";
import { usePermissions } from "@/hooks";

const styles = kitStyleSheet.create({
  card: {
    alignItems: "center",
    border: Borders.regular,
    borderRadius: BorderRadius.medium,
    display: "flex",
    gap: Spacing.regular,
    padding: Spacing.regular,
  },
  text: { flex: 1, minWidth: 0, overflowWrap: "anywhere" },
});

interface CommodityCardProps {
  commodity: Pick<CommodityFragment, "abbr" | "color" | "defaultYieldUnit" | "name">;
  onEdit: () => void;
}

export const CommodityCard = ({ commodity, onEdit }: CommodityCardProps) => {
  const { abbr, color, defaultYieldUnit, name } = commodity;
  // The commodity holds just the unit's value; its name and abbreviation come from this list. If
  // no unit matches, the result is undefined and the card leaves out that line.
  const unit = useCommodityCustomaryUnits().find(({ value }) => value === defaultYieldUnit);
  // Without the right to write there is no edit button at all, rather than a disabled one.
  const { canWrite } = usePermissions();
  const { css } = kitStyleSheet;
  return (
    <li className={css(styles.card)}>
      <CropBadge abbr={abbr} color={color} size={40} />
      <div className={css(styles.text)}>
        <strong>
          {name} ({abbr})
        </strong>
        {unit && (
          <div>
            {unit.name} ({unit.abbr})
          </div>
        )}
      </div>
      {canWrite("commodities") && (
        <Button aria-label={`Edit ${name}`} color="secondary" onClick={onEdit}>
          Edit
        </Button>
      )}
    </li>
  );
};
