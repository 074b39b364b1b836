/*
 * Draws options as a joined row of buttons, with an optional header above. It keeps no state: the
 * caller passes the selected option and must update it after onClick for the highlight to move.
 * The selected option is found by id, so an equal copy of it works as well as the same object.
 */
import { capitalize } from "lodash-es";
import type { CSSProperties } from "react";
import { UIColors } from "@/components/ro-ru/colors";
import { BorderRadius, Borders, Spacing, Typography } from "@/components/ro-ru/constants";
import { kitStyleSheet } from "@/components/ro-ru/styles/kitStyleSheet";
import { Button } from "./Button";

interface GroupedOption {
  /**
   * Compared strictly, so 1 and "1" are different options. It is also the React key and must be
   * unique within the row.
   */
  id: number | string;
  /**
   * A label of 0 is shown as it is; the symbol steps in just for a missing one.
   */
  label?: number | string;
  /** Shown when there is no label. */
  symbol?: string;
  /**
   * Read from `selected`, not from the matching option. Capitalizing also lowers the other
   * letters: "BU/AC" becomes "Bu/ac".
   */
  name?: number | string;
}

interface GroupedButtonsProps<Option extends GroupedOption> {
  options: readonly Option[];
  /**
   * Called for the option already selected too; the caller decides whether that clears it.
   */
  onClick: (option: Option) => void;
  selected?: Pick<GroupedOption, "id" | "name"> | null;
  /**
   * Checked against undefined, so a title of 0 still gets its header.
   */
  title?: string | number;
  /** Names the selected option beside the title. */
  hasDescription?: boolean;
  borderless?: boolean;
  style?: CSSProperties;
  titleStyle?: CSSProperties;
}

/**
 * Each button pulls the next one 1px over itself, so two touching borders look like one. Only the
 * first and last have rounded outer corners. The unselected rule repeats its colour for hover
 * because the solid look sets a text colour there as well.
 */
const styles = kitStyleSheet.create({
  block: { borderBottom: Borders.regular, ":last-child": { borderBottom: "none" } },
  borderless: { borderBottom: "none" },
  header: { display: "flex", justifyContent: "space-between" },
  title: {
    color: UIColors.regular,
    fontSize: Typography.sizes.rg,
    fontWeight: Typography.weights.medium,
    lineHeight: 1.375,
    marginBottom: Spacing.xsmall,
  },
  row: { display: "flex", flexWrap: "wrap" },
  button: {
    borderRadius: 0,
    margin: `${Spacing.xxsmall} -1px ${Spacing.xxsmall} 0`,
    ":first-of-type": {
      borderBottomLeftRadius: BorderRadius.medium,
      borderTopLeftRadius: BorderRadius.medium,
    },
    ":last-of-type": {
      borderBottomRightRadius: BorderRadius.medium,
      borderTopRightRadius: BorderRadius.medium,
    },
  },
  unselected: { color: UIColors.regular, ":hover": { color: UIColors.regular } },
});

/** A joined row of buttons of which one is chosen. */
export const GroupedButtons = <Option extends GroupedOption>({
  options,
  onClick,
  selected,
  title,
  hasDescription,
  borderless,
  style,
  titleStyle,
}: GroupedButtonsProps<Option>) => (
  <div className={kitStyleSheet.css(styles.block, borderless && styles.borderless)} style={style}>
    {(title !== undefined || hasDescription) && (
      <div className={kitStyleSheet.css(styles.header)}>
        <div className={kitStyleSheet.css(styles.title)} style={titleStyle}>
          {title}
        </div>
        {hasDescription && selected && <div>{capitalize(String(selected.name ?? ""))}</div>}
      </div>
    )}
    <div className={kitStyleSheet.css(styles.row)}>
      {options.map((option) => {
        const isSelected = option.id === selected?.id;
        return (
          <Button
            key={option.id}
            aria-pressed={isSelected}
            className={kitStyleSheet.css(styles.button, !isSelected && styles.unselected)}
            color={isSelected ? "primary" : "secondary"}
            lightWeight={!isSelected}
            onClick={() => onClick(option)}
          >
            {option.label ?? option.symbol}
          </Button>
        );
      })}
    </div>
  </div>
);
