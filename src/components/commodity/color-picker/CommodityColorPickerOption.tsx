/*
 * Draws one colour as a round button with its name in a tooltip, and a check mark if it is the
 * chosen one. The select keeps the keyboard focus and tells through `isFocused` which swatch gets
 * the ring.
 */
import type { OptionProps } from "react-select";
import { GreyColors, isLight, UIColors } from "@/components/ro-ru/colors";
import { Icon } from "@/components/ro-ru/icon";
import { Tooltip } from "@/components/ro-ru/popover";
import { kitStyleSheet } from "@/components/ro-ru/styles/kitStyleSheet";
import type { CommodityColorOption } from "./useColorOptions";

const styles = kitStyleSheet.create({
  swatch: {
    border: `1px solid ${GreyColors.smoke60}`,
    borderRadius: "50%",
    boxSizing: "border-box",
    cursor: "pointer",
    display: "block",
    height: 35,
    padding: 5,
    width: 35,
  },
  focused: { boxShadow: `0 0 0 2px ${UIColors.white}, 0 0 0 4px ${UIColors.primary}` },
});

/** A round swatch of the open menu. */
export const CommodityColorPickerOption = ({
  data,
  innerProps,
  isFocused,
  isSelected,
  selectOption,
}: OptionProps<CommodityColorOption, false>) => {
  const { color, label } = data;
  // The check takes its colour from the button's text colour, so it has to stand out on light and
  // dark swatches alike.
  const mark = isLight(color) ? GreyColors.smoke30 : UIColors.white;
  // Of `innerProps` only the id is passed on, so the click has to call `selectOption` itself.
  return (
    <Tooltip message={label}>
      <button
        id={innerProps.id}
        type="button"
        role="menuitem"
        aria-current={isSelected}
        aria-label={label}
        tabIndex={-1}
        onClick={() => selectOption(data)}
        className={kitStyleSheet.css(styles.swatch, isFocused && styles.focused)}
        style={{ backgroundColor: color, color: mark }}
      >
        {isSelected && <Icon icon="check" />}
      </button>
    </Tooltip>
  );
};
