export { PrintedSummary } from "./PrintedSummary";
export { ProfitAndLossPermissionWrapper } from "./ProfitAndLossPermissionWrapper";
export { ResponsiveBlankSlate } from "./ResponsiveBlankSlate";
