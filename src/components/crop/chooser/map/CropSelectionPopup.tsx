/*
 * Draws the crops of one field as a column of toggle buttons. It keeps no state: the chosen ids
 * come in from the caller, a press hands the crop's id back through the callback, and a row looks
 * different only after the caller has passed a new set of ids.
 */
import type { ChooserFieldCropFragment } from "@/collection/graphql/generated";
import { GreyColors } from "@/components/ro-ru/colors";
import { Spacing } from "@/components/ro-ru/constants";
import { Icon } from "@/components/ro-ru/icon";
import { kitStyleSheet } from "@/components/ro-ru/styles/kitStyleSheet";

interface CropSelectionPopupProps {
  chosenIds: ReadonlySet<number>;
  crops: readonly ChooserFieldCropFragment[];
  onToggle: (cropId: number) => void;
}

const styles = kitStyleSheet.create({
  title: { margin: `0 0 ${Spacing.xsmall}` },
  row: {
    alignItems: "center",
    background: "none",
    border: "none",
    cursor: "pointer",
    display: "flex",
    font: "inherit",
    gap: Spacing.small,
    justifyContent: "space-between",
    minHeight: 40,
    padding: Spacing.xsmall,
    textAlign: "left",
    width: "100%",
    ":hover": { backgroundColor: GreyColors.smoke96 },
  },
  chosen: { "&, &:hover": { backgroundColor: "#2684ff", color: "#fff" } },
  check: { width: 20 },
  // The popup has the width that it opened with.
  unchecked: { visibility: "hidden" },
});

const { css } = kitStyleSheet;

/** The crops of a field that has several. */
export const CropSelectionPopup = ({ chosenIds, crops, onToggle }: CropSelectionPopupProps) => (
  <div>
    <h4 className={css(styles.title)}>Select Field Crops</h4>
    {crops.map(({ acreage, commodity, cropYear, id }) => {
      // One flag drives the pressed state told to screen readers, the blue row and the check mark,
      // so the three can't disagree. An unchosen row still draws its check mark, but hidden, which
      // keeps its 20 pixels taken and the texts in place when a row is toggled.
      const isChosen = chosenIds.has(id);
      return (
        <button
          key={id}
          type="button"
          aria-pressed={isChosen}
          className={css(styles.row, isChosen && styles.chosen)}
          onClick={() => onToggle(id)}
        >
          <span>
            <strong>
              {commodity.name} {cropYear}
            </strong>
            <br />
            {acreage} ac
          </span>
          <Icon icon="circleCheck" className={css(styles.check, !isChosen && styles.unchecked)} />
        </button>
      );
    })}
  </div>
);
