export { AppComponent } from "./AppComponent";
export { prefetchMenus } from "./signedInParts";
