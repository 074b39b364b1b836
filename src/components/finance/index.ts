export { ProfitAndLossPermissionWrapper } from "./ProfitAndLossPermissionWrapper";
export { ResponsiveBlankSlate } from "./ResponsiveBlankSlate";
