import type { CSSObjectWithLabel } from "react-select";
import { Chooser } from "@/components/ro-ru/picker";
import { useViewType } from "@/hooks";
import { useBorderedStyles } from "../useBorderedStyles";
import { CommodityColorPickerMenuList } from "./CommodityColorPickerMenuList";
import { CommodityColorPickerOption } from "./CommodityColorPickerOption";
import { CommodityColorPickerSingleValue } from "./CommodityColorPickerSingleValue";
import { type CommodityColorOption, useColorOptions } from "./useColorOptions";
import { useGridKeys } from "./useGridKeys";

interface CommodityColorPickerProps {
  value?: string | null;
  onBlur?: () => void;
  onChange: (option: CommodityColorOption) => void;
}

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
  const borderedStyles = useBorderedStyles();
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
      styles={{ ...borderedStyles, ...menuStyles(columns) }}
      value={options.find((option) => option.value === value) ?? null}
    />
  );
};
