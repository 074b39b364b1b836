export { CommodityChooser } from "./chooser/CommodityChooser";
export { CommodityChooserProvider } from "./chooser/CommodityChooserProvider";
export { CommodityColorPicker } from "./color-picker/CommodityColorPicker";
export { CommodityFormModal } from "./form/CommodityFormModal";
