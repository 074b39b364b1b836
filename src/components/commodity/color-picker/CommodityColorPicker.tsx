/*
 * Shows the colours as a grid inside a select, with its list, options and chosen value drawn by
 * components of its own. The number of columns follows from the view type and feeds both the
 * menu's styles and the arrow keys, which must agree for a key press to land on the swatch it
 * points to. The caller holds the colour and gets the whole option on a change.
 */
import { type KeyboardEvent, useRef } from "react";
import type { CSSObjectWithLabel, FocusDirection, GroupBase, SelectInstance } from "react-select";
import { Chooser } from "@/components/ro-ru/picker";
import { useViewType } from "@/hooks";
import { CommodityColorPickerMenuList } from "./CommodityColorPickerMenuList";
import { CommodityColorPickerOption } from "./CommodityColorPickerOption";
import { CommodityColorPickerSingleValue } from "./CommodityColorPickerSingleValue";
import { type CommodityColorOption, useColorOptions } from "./useColorOptions";

/** The select moves by "pages", of which each is one row of the grid. */
const directions: Partial<Record<string, FocusDirection>> = {
  ArrowDown: "pagedown",
  ArrowLeft: "up",
  ArrowRight: "down",
  ArrowUp: "pageup",
};

/** Lets the arrow keys move over a select's open menu as it looks: in rows of so many options. */
const useGridKeys = <Option,>(columns: number) => {
  const select = useRef<SelectInstance<Option, false, GroupBase<Option>>>(null);
  const onKeyDown = (event: KeyboardEvent) => {
    const direction = directions[event.key];
    // Other keys, and arrows while the menu is closed, are left to the select's own handling.
    if (!direction || !select.current?.props.menuIsOpen) return;
    // The select skips its own handling of a key whose default is prevented. Without this an arrow
    // would move the focus twice.
    event.preventDefault();
    select.current.focusOption(direction);
  };
  // With a page as long as a row, ArrowDown in 7 columns goes from index 2 to 9, straight below.
  return { onKeyDown, pageSize: columns, ref: select };
};

interface CommodityColorPickerProps {
  value?: string | null;
  onBlur?: () => void;
  onChange: (option: CommodityColorOption) => void;
}

/**
 * The width must hold a full row: 4 swatches of 35, 3 gaps of 10 and 20 of padding make 190,
 * within 4 * 48 = 192. For 7 columns it is 325 within 336.
 */
const menuStyles = (columns: number) => ({
  menu: (base: CSSObjectWithLabel): CSSObjectWithLabel => ({
    ...base,
    boxSizing: "border-box",
    padding: 10,
    width: columns * 48,
    zIndex: 8999,
  }),
  menuList: (base: CSSObjectWithLabel): CSSObjectWithLabel => ({
    ...base,
    display: "grid",
    gap: 10,
    gridTemplateColumns: `repeat(${columns}, 35px)`,
    maxHeight: "none",
    overflow: "visible",
    padding: 0,
  }),
});

/** Chooses a commodity's colour from a grid of swatches. */
export const CommodityColorPicker = ({ value, onBlur, onChange }: CommodityColorPickerProps) => {
  const options = useColorOptions();
  const columns = useViewType() === "mobile" ? 4 : 7;
  const gridKeys = useGridKeys<CommodityColorOption>(columns);

  return (
    <Chooser
      {...gridKeys}
      components={{
        MenuList: CommodityColorPickerMenuList,
        Option: CommodityColorPickerOption,
        SingleValue: CommodityColorPickerSingleValue,
      }}
      isSearchable={false}
      name="color"
      onBlur={onBlur}
      onChange={(option) => option && onChange(option)}
      options={options}
      placeholder="Choose color"
      styles={menuStyles(columns)}
      value={options.find((option) => option.value === value) ?? null}
    />
  );
};
