/*
 * Provides an option for react-select that puts a check mark after the label of the chosen entry,
 * and a style function to go with it. The label is wrapped in a row, while the remaining props
 * pass on to the library's own option, which keeps handling pointer and focus.
 */
import {
  type CSSObjectWithLabel,
  components,
  type GroupBase,
  type OptionProps,
} from "react-select";
import { IconContainer } from "@/components/ro-ru/icon";
import { kitStyleSheet } from "@/components/ro-ru/styles/kitStyleSheet";

/**
 * The label may shrink and break anywhere, so that a long word can't push the check out of the
 * row.
 */
const styles = kitStyleSheet.create({
  row: { alignItems: "center", display: "flex", justifyContent: "space-between" },
  label: { minWidth: 0, overflowWrap: "anywhere" },
  check: { flexShrink: 0, position: "relative", right: -6 },
});

/** An option of a select; the chosen one is checked. */
export const CheckedOption = <Option, IsMulti extends boolean, Group extends GroupBase<Option>>({
  children,
  ...props
}: OptionProps<Option, IsMulti, Group>) => {
  const { css } = kitStyleSheet;
  return (
    <components.Option {...props}>
      <div className={css(styles.row)}>
        <div className={css(styles.label)}>{children}</div>
        {props.isSelected && <IconContainer className={css(styles.check)} icon="circleCheck" />}
      </div>
    </components.Option>
  );
};

/**
 * Spread after pointedAt, so an option that is both focused and selected gets these colours.
 */
const chosen = { backgroundColor: "rgb(51, 127, 220)", color: "#fff" };
const pointedAt = { backgroundColor: "rgb(239, 245, 252)", color: "rgb(18, 57, 114)" };

/** The look of such an option. */
export const checkedOptionStyle = (
  base: CSSObjectWithLabel,
  { isFocused, isSelected }: { isFocused: boolean; isSelected: boolean },
): CSSObjectWithLabel => ({
  ...base,
  borderTop: "1px solid rgb(237, 239, 244)",
  ...(isFocused && pointedAt),
  ...(isSelected && chosen),
});
