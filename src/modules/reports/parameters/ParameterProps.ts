import type { ReportParameter } from "@/collection/graphql/reports";
import type { ReportValue } from "../reportValues";

/** What every control of a report's filters gets. */
export interface ParameterProps {
  parameter: ReportParameter;
  onChange: (value: ReportValue) => void;
}
