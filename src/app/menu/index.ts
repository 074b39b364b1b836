export { type MenuItem, menuItems } from "./menuItems";
export { useMenuItems } from "./useMenuItems";
