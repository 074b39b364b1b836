/*
 * Shows the label of the current option on a button and lists all options in a popover. The choice
 * belongs to the caller: a click goes through `pick` to `onChange`, and the label changes once a
 * new `value` comes back. Opening and closing are left to `Popover`.
 */
import { Button } from "@/components/ro-ru/button";
import { Borders, Spacing, Typography } from "@/components/ro-ru/constants";
import { Popover } from "@/components/ro-ru/popover";
import { kitStyleSheet } from "@/components/ro-ru/styles/kitStyleSheet";

interface DropdownMenuProps {
  /**
   * Values should be unique, as they also serve as React keys.
   */
  options: readonly Readonly<Record<string, string>>[];
  value: string;
  onChange: (value: string) => void;
  /** The field that holds an option's text. */
  labelKey?: string;
  /** The field that holds an option's value. */
  valueKey?: string;
}

const styles = kitStyleSheet.create({
  button: { border: Borders.regular },
  option: {
    alignItems: "center",
    display: "flex",
    fontSize: Typography.sizes.rg,
    fontWeight: Typography.weights.regular,
    justifyContent: "space-between",
    minHeight: Spacing.xxlarge,
    width: "100%",
  },
  selected: {
    "> :first-child": { height: Spacing.medium, marginLeft: Spacing.xsmall, width: Spacing.medium },
  },
});

/** A button that shows the current choice and opens the list of choices. */
export const DropdownMenu = ({
  options,
  value,
  onChange,
  labelKey = "label",
  valueKey = "value",
}: DropdownMenuProps) => {
  // Without a match this is undefined: the button has no text and no row is marked. Of several
  // matches the first counts.
  const selected = options.find((option) => option[valueKey] === value);

  // With "one" current, picking "one" reports nothing and picking "two" calls `onChange("two")`.
  // The default stands in when an option lacks the value field, so the caller still gets a string.
  const pick = (picked = "") => {
    if (picked !== value) onChange(picked);
  };

  // Rows are compared with the found option as objects, so among options of equal value just one
  // is marked.
  const rows = options.map((option) => (
    <Button
      key={option[valueKey]}
      aria-current={option === selected}
      className={kitStyleSheet.css(styles.option, option === selected && styles.selected)}
      color={option === selected ? "primary" : "default"}
      icon={option === selected ? "check" : undefined}
      iconRight={option === selected}
      link
      onClick={() => pick(option[valueKey])}
    >
      {option[labelKey]}
    </Button>
  ));

  return (
    <Popover placement="bottom-end" content={rows}>
      <Button
        className={kitStyleSheet.css(styles.button)}
        color="white"
        icon="chevronDown"
        iconRight
      >
        {selected?.[labelKey]}
      </Button>
    </Popover>
  );
};
