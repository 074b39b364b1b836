/*
 * Shows the filtered activities out of the year's total, and how many of the filtered ones are
 * overdue, planned and done. The numbers go through show, which puts a dash in their place until a
 * list has been read.
 */
import { countBy } from "lodash-es";
import { UIColors } from "@/components/ro-ru/colors";
import { PageSummary, ResponsiveFigure } from "@/components/ro-ru/display";
import { nameMany } from "@/lib/format";
import { useActivitiesProvider } from "./useActivitiesProvider";

/** How many activities are listed, and how many of them wait. */
export const ActivitySummary = () => {
  const { allActivities, filteredActivities, totalActivities, totalFilteredActivities } =
    useActivitiesProvider();
  /** Nobody shall take a year that isn't read for a quiet one. */
  const show = (amount: number) => (allActivities ? amount : "–");
  // With 3 overdue among 12, countBy gives true: 3 and false: 9. If none has the flag there is no
  // true key, hence the 0.
  const count = (flag: "isDone" | "isOverdue" | "isPlanned") =>
    show(countBy(filteredActivities, flag).true ?? 0);
  return (
    <PageSummary>
      <ResponsiveFigure
        label={nameMany(totalFilteredActivities, "Activity")}
        isPrimary
        of={show(totalActivities)}
        value={show(totalFilteredActivities)}
      />
      <ResponsiveFigure
        label={<span style={{ color: UIColors.danger }}>Overdue</span>}
        value={count("isOverdue")}
      />
      <ResponsiveFigure label="Planned" value={count("isPlanned")} />
      <ResponsiveFigure
        label={<span style={{ color: UIColors.green }}>Done</span>}
        value={count("isDone")}
      />
    </PageSummary>
  );
};
