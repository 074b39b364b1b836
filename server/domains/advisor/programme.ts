import { fromDay, toDay, today } from "../../calendar.ts";
import type { Records } from "../../records.ts";
import { getNewCropMonth } from "../../simulation/market/months.ts";
import { getFuturesPrice, minuteOfDay } from "../../simulation/market/prices.ts";
import { commodityOf } from "../prices/underlyings.ts";

/** A crop that the programme follows, by the exchange's symbol. */
const followed = [
  { id: 11, market: "ZC", name: "Corn" },
  { id: 12, market: "ZS", name: "Soybeans" },
  { id: 13, market: "ZW", name: "Soft Red Winter Wheat" },
];

/** What a farm has switched off or on again. */
export type Preference = { crop: number; enabled: boolean; year: number };

export const listCrops = (records: Records) =>
  followed.flatMap(({ id, market, name }, index) => {
    const commodity = commodityOf(market, records);
    if (!commodity) return [];
    const { id: commodityId } = commodity;
    return {
      id,
      commodityId,
      market,
      name,
      ordinal: index + 1,
      specialtyCommodities: [commodityId],
    };
  });

export type ProgrammeCrop = ReturnType<typeof listCrops>[number];

/** The crops that the programme covers in a year, without those that the farm has switched off. */
export const listCropsOfYear = (year: number, records: Records) => {
  const isOff = ({ id }: ProgrammeCrop) =>
    records.list<Preference>("AdvisorPreference", { crop: id, year }).at(0)?.enabled === false;
  return listCrops(records).filter((crop) => !isOff(crop));
};

/** Sales begin before a crop is planted and end before the next one is cut. */
const getShare = (year: number) => {
  const [first, last] = [toDay(`${year}-01-01`), toDay(`${year + 1}-07-01`)];
  const done = (today() - first) / (last - first);
  return Math.round(20 * Math.min(1, Math.max(0, done))) / 20;
};

const AVERAGED = 6;

/** The price of grain that is sold a little every month. */
const getAveragePrice = ({ market }: ProgrammeCrop, year: number) => {
  const month = getNewCropMonth(market, year);
  const days = Array.from({ length: AVERAGED }, (_, index) => today() - 30 * index);
  const sum = days.reduce((total, day) => total + getFuturesPrice(month, minuteOfDay(day)), 0);
  return Math.round((100 * sum) / AVERAGED) / 100;
};

export const listRecommendations = (records: Records) => {
  const thisYear = Number(fromDay(today()).slice(0, 4));
  return [thisYear - 1, thisYear, thisYear + 1].flatMap((year) =>
    listCropsOfYear(year, records).map((crop) => ({
      id: year * 100 + crop.id,
      averageSoldPrice: getAveragePrice(crop, year),
      commodity: crop,
      cropYear: year,
      recommendedPercentage: getShare(year),
      updated: new Date(minuteOfDay(today()) * 60_000).toISOString(),
    })),
  );
};
