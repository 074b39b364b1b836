import dayjs from "dayjs";
import { maxBy } from "lodash-es";

interface DatedActivity {
  /** YYYY-MM-DD, which orders by day as text does. */
  date?: string | null;
}

/** The latest activity up to the reference date; of several on one day the first. */
export const findLatestActivity = <Activity extends DatedActivity>(
  activities: readonly Activity[],
  referenceDate: Date,
): Activity | undefined => {
  const lastDay = dayjs(referenceDate).format("YYYY-MM-DD");
  return maxBy(
    activities.filter(({ date }) => date && date <= lastDay),
    ({ date }) => date,
  );
};
