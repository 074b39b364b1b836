export { BackLink } from "./BackLink";
export { BreadCrumbHeader } from "./BreadCrumbHeader";
export { type BreadCrumbLinkShape, BreadCrumbs } from "./BreadCrumbs";
export { Header } from "./Header";
export { HeaderToolbarContext } from "./HeaderToolbarContext";
export { headerStyles } from "./headerStyles";
