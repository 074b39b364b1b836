export { createRoutes } from "./createRoutes";
export { fragmentRouter, type NavigateOptions } from "./fragmentRouter";
export { hasMatch, type Route, runFirstMatch } from "./Route";
export type { RouteTable } from "./RouteTable";
