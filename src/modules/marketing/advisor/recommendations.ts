import dayjs from "dayjs";
import { sortBy, uniqBy } from "lodash-es";

interface ActiveRecommendation {
  commodity: { id: number; ordinal?: number | null };
}

/** The latest recommendation for each commodity, in the programme's order of commodities. */
export const filterAdditionalActiveRecommendations = <Recommendation extends ActiveRecommendation>(
  recommendations: readonly Recommendation[],
): Recommendation[] =>
  sortBy(
    uniqBy(recommendations, ({ commodity }) => commodity.id),
    ({ commodity }) => commodity.ordinal ?? Number.POSITIVE_INFINITY,
  );

const DAY = 86_400_000;
const DAYS_OF_NEWS = 3;

/** Whether a day ("2024-03-05") is today, one of the two before, or still to come. */
export const isRecent = (publishDate: string): boolean => {
  // Days are counted in London's time, where each of them has 24 hours.
  const today = dayjs().format("YYYY-MM-DD");
  return (Date.parse(today) - Date.parse(publishDate)) / DAY < DAYS_OF_NEWS;
};

const titles: Record<string, string> = {
  DailyFlashCommentary: "Daily Flash",
  USDAMarketUpdateCommentary: "USDA Market Update",
  WeeklyReportCommentary: "Weekly Report",
};

interface Titled {
  __typename?: string;
  commodity?: { name: string };
  title?: string | null;
}

/** What a commentary is called: by itself, or by its kind. */
export const getCommentaryTitle = ({ __typename = "", commodity, title }: Titled): string =>
  title || (commodity ? `${commodity.name} Recommendation` : (titles[__typename] ?? "Commentary"));
