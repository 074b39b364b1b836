/*
 * Runs a report through `useReportAnswer` and chooses what to show: the loading text, a notice for
 * a failure, or the view for the report's type. The checks must stay in this order, since `data`
 * is there only after a successful answer and the views read it without asking.
 */
import type { ReportDefinition } from "@/collection/graphql/reports";
import { Button } from "@/components/ro-ru/button";
import { BlankSlate } from "@/components/ro-ru/display";
import { LoadingWrapper } from "@/components/ro-ru/feedback";
import type { Entry } from "../reportValues";
import { CropPositionReport } from "./CropPositionReport";
import { FieldSeasonReport } from "./FieldSeasonReport";
import { NoReportData } from "./NoReportData";
import type { CropPositionData, FieldSeasonData, TabularData } from "./ReportAnswer";
import { ReportError } from "./ReportError";
import { TabularReport } from "./TabularReport";
import { useReportAnswer } from "./useReportAnswer";

interface ReportTableProps {
  definition: ReportDefinition;
  /** What the report is asked for. A new list runs it again. */
  entries: readonly Entry[];
}

const NoCrops = () => (
  <BlankSlate title="No crops available">
    <p>
      You do not have any marketing data for your crops. Once you add crops they will be available
      in this report. Use Marketing to track your breakeven price and evaluate profitability
      throughout the year.
    </p>
    <Button color="primary" href="/#marketing">
      Get Started With Marketing
    </Button>
  </BlankSlate>
);

/** The report on the screen, in the view of its type. */
export const ReportTable = ({ definition: { id, type }, entries }: ReportTableProps) => {
  const { data, hasFailed, isLoading, isUnknown, readAgain } = useReportAnswer(id, entries);
  if (isLoading) {
    return <LoadingWrapper loadingText="Your report is loading. This may take up to 30 seconds." />;
  }
  // Comes before `hasFailed`, as an answer with a status under 500, say 404, sets both flags. A
  // 503 or a lost connection sets only `hasFailed` and gets the retry instead.
  if (isUnknown && type === "marketing") return <NoCrops />;
  // `readAgain` raises a counter that the hook's effect depends on, so the same entries are asked
  // again.
  if (hasFailed) return <ReportError onRetry={readAgain} />;
  // The server answers as the report's type says.
  if (type === "field-season") return <FieldSeasonReport data={data as FieldSeasonData} />;
  // The cast checks nothing at run time: `type` alone decides how `data` is read.
  if (type === "marketing") return <CropPositionReport data={data as CropPositionData} />;
  if (type === "tabular") return <TabularReport {...(data as TabularData)} showResultCount />;
  return <NoReportData />;
};
