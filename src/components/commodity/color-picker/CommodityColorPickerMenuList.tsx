import type { MenuListProps } from "react-select";
import { components } from "@/components/ro-ru/picker";
import type { CommodityColorOption } from "./useColorOptions";

/** The swatches are items of a menu, not options of a list. */
export const CommodityColorPickerMenuList = ({
  innerProps,
  ...props
}: MenuListProps<CommodityColorOption, false>) => (
  <components.MenuList {...props} innerProps={{ id: innerProps.id, role: "menu" }} />
);
