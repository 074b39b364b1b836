export type { MenuItem } from "./menuItems";
export { useMenuItems } from "./useMenuItems";
