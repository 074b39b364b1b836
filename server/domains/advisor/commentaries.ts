/*
 * Composes the advisor's commentaries from simulated market prices, the programme's
 * recommendations and the charts on record. Price moves are put into sentences by shared helpers,
 * and each piece gets its id and publishing date from its age in days. Nothing is stored: the list
 * is made anew at each call, so prices and dates move along with today.
 */
import { roundDecimal, subtractDecimals } from "@/lib/decimal";
import { formatCurrency } from "@/lib/format/formatCurrency";
import { fromDay, today } from "../../calendar.ts";
import type { Records } from "../../records.ts";
import { type Bar, getContinuousBars } from "../../simulation/market/bars.ts";
import { listCrops, listRecommendations, type ProgrammeCrop } from "./programme.ts";

/** A picture of a crop's prices. */
export type Chart = { commodity: number; filepickerId: string };

/**
 * Measures from the opening of the first bar to the close of the last, so a single bar gives the
 * move within that day. At least one bar is needed.
 */
const describeMove = ({ name }: ProgrammeCrop, bars: readonly Bar[]) => {
  const [first, last] = [bars[0], bars[bars.length - 1]];
  // From 4.50 to 4.62 gives 12 and reads "up 12¢"; from 4.50 to 4.41 gives -9 and reads "down 9¢".
  // No change counts as up.
  const cents = roundDecimal(100 * subtractDecimals(last.close, first.open), 0);
  const move = `${cents < 0 ? "down" : "up"} ${Math.abs(cents)}¢`;
  return `**${name}** ${formatCurrency(last.close)}, ${move}.`;
};

/**
 * The days are calendar days, so 7 covers a week including its weekend.
 */
const tellMove = (crop: ProgrammeCrop, days: number) =>
  describeMove(crop, getContinuousBars(crop.market, today() - days, today()));

/** The change that the exchange tells of the latest trading day, which a weekend may part from today. */
const tellLatestMove = (crop: ProgrammeCrop) =>
  describeMove(crop, getContinuousBars(crop.market, today() - 3, today()).slice(-1));

const toList = (lines: string[]) => lines.map((line) => `- ${line}`).join("\n");

/** Each kind has ids of its own; a new day brings a new piece. */
const publish = (__typename: string, age: number, content: string) => ({
  __typename,
  id: today() - age,
  content,
  publishDate: fromDay(today() - age),
});

const adviseOn = (crop: ProgrammeCrop, index: number, records: Records) => {
  const year = Number(fromDay(today()).slice(0, 4));
  const found = listRecommendations(records).find(
    ({ commodity, cropYear }) => commodity.id === crop.id && cropYear === year,
  );
  // A crop without a recommendation for this year adds no piece, as the caller flattens the empty
  // array away.
  if (!found) return [];
  // The recommendation is a fraction: 0.35 is told as 35%.
  const share = Math.round(100 * found.recommendedPercentage);
  const content = `Bring your ${year} sales to **${share}%** of what you expect to harvest.

${tellMove(crop, 30)} Use any rally to reach the level, and leave the rest for the months after harvest.`;
  // Crops at index 0, 1 and 2 get pieces that are 1, 3 and 5 days old, so they don't all appear on
  // one day.
  const piece = publish("ActiveRecommendationCommentary", 2 * index + 1, content);
  // The recommendation's id replaces the one made from the day, so this piece keeps its id from
  // one day to the next.
  return { ...piece, id: found.id, commodity: crop };
};

/** Stands on the partner's own site. */
const document = (name: string) => ({
  type: "DOCUMENT",
  url: `https://www.example.com/reports/${name}.pdf`,
});

const reportWeek = (crops: ProgrammeCrop[], records: Records) => {
  const content = `The week in grain:\n\n${toList(crops.map((crop) => tellMove(crop, 7)))}

Export sales were in line with what traders had expected. Basis around the river terminals has held.`;
  // A crop without charts is left out of the details, though its move is still told in the text
  // above.
  const details = crops.flatMap((crop) => {
    const charts = records.list<Chart>("AdvisorChart", { commodity: crop.commodityId });
    if (!charts.length) return [];
    const pictures = charts.map(({ filepickerId }) => ({ filepickerId, type: "IMAGE" }));
    const assets = [...pictures, document(`${crop.market.toLowerCase()}-recap`)];
    return { detail: { __typename: "WeeklyReportCommodityDetail", assets, commodity: crop } };
  });
  // Added whatever the crops have, so the report has at least this one detail.
  const other = { __typename: "WeeklyReportOtherDetail", assets: [document("fertilizer-energy")] };
  return {
    ...publish("WeeklyReportCommentary", 4, content),
    details: [...details, { detail: other }],
  };
};

/** What an advisor would write about today's market. */
export const listCommentaries = (records: Records) => {
  const crops = listCrops(records);
  // The order is by kind and not by date: a third crop's advice, 5 days old, stands before the
  // weekly report, which is 4 days old.
  return [
    publish("DailyFlashCommentary", 0, toList(crops.map((crop) => tellLatestMove(crop)))),
    ...crops.flatMap((crop, index) => adviseOn(crop, index, records)),
    reportWeek(crops, records),
    publish(
      "USDAMarketUpdateCommentary",
      9,
      "The monthly supply and demand report left the corn yield as it was and trimmed ending stocks of soybeans. [Read the report](www.example.com/reports/supply-and-demand).",
    ),
    {
      ...publish(
        "OtherCommentary",
        16,
        "Storage pays only as long as later months cost more than it does. Compare the spread with your own cost of a bushel and month before you fill the last bin.",
      ),
      assets: [],
      title: "When to store",
    },
  ];
};
