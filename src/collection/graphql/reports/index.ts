export { getReportDefinition } from "./getReportDefinition";
export { getReportDefinitions } from "./getReportDefinitions";
export type { ReportDefinition, ReportParameter, ToggleableColumn } from "./ReportDefinition";
