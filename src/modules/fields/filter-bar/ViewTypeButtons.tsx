/*
 * Draws a button for each entry of `views` and marks the one whose value equals `viewType`. The
 * choice is not kept here: a click hands the value to `onChange`, and the mark moves once the
 * parent passes the new `viewType` down.
 */
import { Button } from "@/components/ro-ru/button";
import { GreyColors, UIColors } from "@/components/ro-ru/colors";
import { Spacing } from "@/components/ro-ru/constants";
import { filterBarStyles } from "@/components/ro-ru/filter-bar";
import type { IconName } from "@/components/ro-ru/icon";
import { Tooltip } from "@/components/ro-ru/popover";
import { kitStyleSheet } from "@/components/ro-ru/styles/kitStyleSheet";

interface ViewTypeButtonsProps {
  viewType: string;
  onChange: (viewType: string) => void;
}

/**
 * The hint is both the tooltip and the accessible name of a button, which has an icon but no text.
 */
const views: { viewType: string; icon: IconName; hint: string }[] = [
  { viewType: "cards", icon: "cardsLayout", hint: "Standard card view" },
  { viewType: "list", icon: "listLayout", hint: "Compact card view" },
];

/**
 * Used at rest and under the pointer, so that hovering does not change the look of the chosen
 * button.
 */
const selected = { backgroundColor: GreyColors.smoke95, color: UIColors.primary };

const styles = kitStyleSheet.create({
  group: { display: "flex", gap: Spacing.xxsmall },
  button: { border: "none", padding: Spacing.xsmall },
  selected: { ...selected, ":hover": selected },
});

/** Chooses whether the fields are shown as cards or as rows. */
export const ViewTypeButtons = ({ viewType, onChange }: ViewTypeButtonsProps) => {
  const { css } = kitStyleSheet;
  return (
    <div className={css(styles.group, filterBarStyles.hide_on_mobile)}>
      {views.map(({ hint, icon, viewType: value }) => {
        // A `viewType` that matches no entry leaves both buttons unmarked.
        const isSelected = value === viewType;
        return (
          <Tooltip key={value} message={hint}>
            <Button
              aria-label={hint}
              aria-pressed={isSelected}
              className={css(styles.button, isSelected && styles.selected)}
              hollow
              icon={icon}
              onClick={() => onChange(value)}
            />
          </Tooltip>
        );
      })}
    </div>
  );
};
