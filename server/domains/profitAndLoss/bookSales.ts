import sumBy from "lodash-es/sumBy.js";
import type { Records } from "../../records.ts";
import { priceContract } from "../contracts/cashPrices.ts";
import {
  type CashValues,
  type FuturesValues,
  isOpen,
  type OptionsValues,
} from "../contracts/contractRecords.ts";
import { valueFutures, valueOptions } from "../contracts/positions.ts";
import type { MarketedCropRecord } from "../marketing/cropRecords.ts";
import { getPosition } from "../marketing/position.ts";
import { toCents } from "./cents.ts";
import { bookOnCrops, type CropGroup } from "./cropGroups.ts";

/** What closed futures and options have brought, or cost. */
const getClosedGains = ({ id }: MarketedCropRecord, records: Records) => {
  const listClosed = <Values extends FuturesValues | OptionsValues>(type: string) =>
    records
      .related<Values>(type, "marketedCrop", id)
      .filter((contract) => contract.enabled && !isOpen(contract));
  return (
    sumBy(listClosed<FuturesValues>("FuturesContract"), (one) => valueFutures(one).netGain ?? 0) +
    sumBy(listClosed<OptionsValues>("OptionsContract"), (one) => valueOptions(one).netValue ?? 0)
  );
};

interface Sale {
  quantity: number;
  value: number;
}

/** Contracts that nobody has assigned to a marketing plan, as far as they have a price. */
const listLooseSales = ({ commodity }: CropGroup, cropYear: number, records: Records): Sale[] =>
  records
    .list<CashValues>("CashContract", { commodity: commodity.id, cropYear })
    .filter(({ enabled, marketedCrop }) => enabled && !marketedCrop)
    .map((contract) => {
      const { pricedValue, quantityPriced } = priceContract(contract, records);
      return { quantity: quantityPriced, value: pricedValue };
    });

/** What the harvest brings: by contract, and at the market's price where it isn't sold yet. */
const valueHarvest = ({ crops, plan }: CropGroup, loose: readonly Sale[], records: Records) => {
  const sold = sumBy(loose, "value");
  if (!plan) return sold;
  const acres = sumBy(crops, "acres");
  const harvest = sumBy(crops, ({ growerYield }) => growerYield ?? 0);
  const { total, unprotected } = getPosition(
    { ...plan, acresPlanted: acres, averageYield: acres ? harvest / acres : 0 },
    records,
  );
  const taken = Math.min(sumBy(loose, "quantity"), unprotected.quantity);
  const left = total.value - taken * (unprotected.valuePerUnit ?? 0);
  return left + sold + getClosedGains(plan, records);
};

/** Books the grain on the crops, by what each has yielded. */
export const bookSales = (groups: readonly CropGroup[], year: number, records: Records) => {
  const settled = new Set<number>();
  // Crops without a plan have nothing but loose contracts, so these go there first.
  for (const group of [...groups].sort(
    (a, b) => Number(Boolean(a.plan)) - Number(Boolean(b.plan)),
  )) {
    const isFirst = !settled.has(group.commodity.id);
    settled.add(group.commodity.id);
    const loose = isFirst ? listLooseSales(group, year, records) : [];
    const value = toCents(valueHarvest(group, loose, records));
    if (!group.crops.length) group.book.crop_sales += value;
    else bookOnCrops(group.crops, "crop_sales", value, ({ growerYield }) => growerYield ?? 0);
  }
};
