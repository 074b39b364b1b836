export { createRoutes } from "./createRoutes";
export { fragmentRouter, type NavigateOptions } from "./fragmentRouter";
export { runFirstMatch } from "./Route";
export type { RouteTable } from "./RouteTable";
