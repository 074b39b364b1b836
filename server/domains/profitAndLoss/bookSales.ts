import groupBy from "lodash-es/groupBy.js";
import sortBy from "lodash-es/sortBy.js";
import sum from "lodash-es/sum.js";
import sumBy from "lodash-es/sumBy.js";
import type { Records } from "../../records.ts";
import { priceContract } from "../contracts/cashPrices.ts";
import {
  type CashRecord,
  type FuturesValues,
  isOpen,
  type OptionsValues,
} from "../contracts/contractRecords.ts";
import { hasEnded, valueFutures, valueOptions } from "../contracts/positions.ts";
import type { MarketedCropRecord } from "../marketing/cropRecords.ts";
import { getPosition } from "../marketing/position.ts";
import { shareOut, toCents } from "./cents.ts";
import { bookOnCrops, type CropGroup } from "./cropGroups.ts";
import type { GrownCrop } from "./grownCrops.ts";
import { listLooseContracts } from "./looseContracts.ts";

const gainOf = (contract: FuturesValues) => {
  const { mtm, netGain } = valueFutures(contract);
  return netGain ?? mtm ?? 0;
};

/** What futures and options that are over have brought, or cost. */
const getPastGains = ({ id }: MarketedCropRecord, records: Records) => {
  const listPast = <Values extends FuturesValues | OptionsValues>(type: string) =>
    records
      .related<Values>(type, "marketedCrop", id)
      .filter((contract) => contract.enabled && (!isOpen(contract) || hasEnded(contract)));
  return (
    sumBy(listPast<FuturesValues>("FuturesContract"), gainOf) +
    sumBy(listPast<OptionsValues>("OptionsContract"), (one) => valueOptions(one).netValue ?? 0)
  );
};

const keptOf = ({ growerYield }: GrownCrop) => growerYield ?? 0;

/** An amount of grain, and the dollars that it counts for. */
interface Lot {
  quantity: number;
  value: number;
}

const empty: Lot = { quantity: 0, value: 0 };

/** What a group's grain brings: by contract, and at the market's price where it isn't sold yet. */
const takeStock = ({ crops, plan }: CropGroup, records: Records) => {
  const harvest = sumBy(crops, keptOf);
  // Without a plan nobody has said what to expect.
  if (!plan) return { hedged: empty, lack: 0, open: { quantity: harvest, value: 0 }, value: 0 };
  const acresPlanted = sumBy(crops, "acres");
  const averageYield = acresPlanted ? harvest / acresPlanted : 0;
  const position = getPosition({ ...plan, acresPlanted, averageYield }, records);
  return {
    hedged: position.hedged,
    /** What the plan's contracts promise beyond its own harvest. */
    lack: Math.max(0, position.sold.quantity - harvest),
    open: position.unprotected,
    value: position.total.value + getPastGains(plan, records),
  };
};

/** Says how much of each lot it takes to have the whole amount, one after the other. */
const takeFrom = (lots: readonly Lot[], amount: number) => {
  let wanted = amount;
  return lots.map(({ quantity }) => {
    const taken = Math.min(quantity, wanted);
    wanted -= taken;
    return taken;
  });
};

const worthOf = ({ quantity, value }: Lot, taken: number) =>
  quantity ? (value * taken) / quantity : 0;

/**
 * Books the grain of one commodity. It may lie in the same bin whatever the plans say, so each bushel that
 * is sold leaves the unsold harvest once: that of its own plan, and beyond it that of the others.
 */
const bookCommodity = (
  groups: readonly CropGroup[],
  loose: readonly CashRecord[],
  records: Records,
) => {
  const stocks = groups.map((group) => takeStock(group, records));
  const sales = loose.map((contract) => priceContract(contract, records));
  const sold = sumBy(sales, "quantityPriced") + sumBy(stocks, "lack");
  const open = takeFrom(
    stocks.map((stock) => stock.open),
    sold,
  );
  // What futures and options guard is sold last.
  const hedged = takeFrom(
    stocks.map((stock) => stock.hedged),
    sold - sum(open),
  );
  // No known harvest explains the rest: it comes from old grain, or from crops that nobody has weighed.
  const unknown = sold - sum(open) - sum(hedged);
  const origins = stocks.map((_, index) => open[index] + hedged[index] + (index ? 0 : unknown));
  const earnings = shareOut(toCents(sumBy(sales, "pricedValue")), origins);

  for (const [index, { book, crops }] of groups.entries()) {
    const stock = stocks[index];
    const taken = worthOf(stock.open, open[index]) + worthOf(stock.hedged, hedged[index]);
    const cents = earnings[index] + toCents(stock.value - taken);
    if (crops.length) bookOnCrops(crops, "crop_sales", cents, keptOf);
    else book.crop_sales += cents;
  }
};

/** Books the grain on the crops, by what each has yielded. */
export const bookSales = (groups: readonly CropGroup[], year: number, records: Records) => {
  const loose = groupBy(listLooseContracts(year, records), "commodity");
  // What is sold without a plan comes first from crops that are in none.
  const sorted = sortBy(groups, ({ plan }) => Boolean(plan));
  for (const [commodity, sellers] of Object.entries(
    groupBy(sorted, (group) => group.commodity.id),
  )) {
    bookCommodity(sellers, loose[commodity] ?? [], records);
  }
};
