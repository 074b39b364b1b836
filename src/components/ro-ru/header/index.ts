export { BreadCrumbHeader } from "./BreadCrumbHeader";
export type { BreadCrumbLinkShape } from "./BreadCrumbs";
export { Header } from "./Header";
export { HeaderToolbarContext } from "./HeaderToolbarContext";
