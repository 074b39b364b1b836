export { fragmentRouter, type NavigateOptions } from "./fragmentRouter";
export { createRoute, type Route, runFirstMatch } from "./Route";
export type { RouteTable, RunnableTable } from "./RouteTable";
