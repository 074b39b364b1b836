import type { OptionProps } from "react-select";
import { UIColors } from "@/components/ro-ru/colors";
import { Borders, Spacing } from "@/components/ro-ru/constants";
import { Icon } from "@/components/ro-ru/icon";
import { components } from "@/components/ro-ru/picker";
import { kitStyleSheet } from "@/components/ro-ru/styles/kitStyleSheet";

const styles = kitStyleSheet.create({
  row: { alignItems: "center", display: "flex", gap: Spacing.xsmall },
  label: { flex: 1, minWidth: 0, overflowWrap: "anywhere" },
  check: { color: UIColors.primary, flexShrink: 0, width: "1.25rem" },
});

/** An entry of a list, with a check mark when it is the chosen one. */
export const CheckedOption = <Option,>(props: OptionProps<Option, false>) => (
  <components.Option {...props}>
    <span className={kitStyleSheet.css(styles.row)}>
      <span className={kitStyleSheet.css(styles.label)}>{props.children}</span>
      {props.isSelected && <Icon className={kitStyleSheet.css(styles.check)} icon="check" />}
    </span>
  </components.Option>
);

/** The mark tells the chosen one, so its row looks as the others. */
export const checkedOptionStyles = {
  option: (base: object, { isFocused }: { isFocused: boolean }) => ({
    ...base,
    backgroundColor: isFocused ? UIColors.secondary : UIColors.white,
    borderBottom: Borders.light,
    color: UIColors.regular,
  }),
};
