import { notFound } from "../../refusal.ts";
import type { Visit } from "../../visit.ts";
import { priceContract } from "../contracts/cashPrices.ts";
import type { CashValues } from "../contracts/contractRecords.ts";
import type { Commodity } from "../fields/yields.ts";
import { getProductionCosts } from "../marketing/costs.ts";
import type { MarketedCropRecord, MarketedCropValues } from "../marketing/cropRecords.ts";
import { getPosition } from "../marketing/position.ts";
import { formatCell } from "./formatCell.ts";
import type { Report } from "./report.ts";
import { tell } from "./tell.ts";

const sections = {
  sold: "Sold",
  hedged: "Hedged",
  unprotected: "Unprotected",
  total: "Total",
} as const;

/** This year's crops first. */
const listCrops = ({ records }: Visit) =>
  records
    .list<MarketedCropValues>("MarketedCrop")
    .sort((a, b) => b.year - a.year || a.name.localeCompare(b.name));

/** The one that is shown unless another is asked for. */
const findUsual = (crops: readonly MarketedCropRecord[]) =>
  crops.find(({ year }) => year === new Date().getFullYear()) ?? crops.at(0);

const money = { kind: "money" } as const;
const number = { kind: "number" } as const;

const describeProduction = (crop: MarketedCropRecord, { records }: Visit) => {
  const position = getPosition(crop, records);
  const [sold, hedged, unprotected, total] = (
    Object.keys(sections) as (keyof typeof sections)[]
  ).map((name) => {
    const { percentage, profit, quantity, value, valuePerUnit } = position[name];
    return {
      section: sections[name],
      quantity,
      percentage,
      price: valuePerUnit,
      revenue: value,
      profit,
    };
  });
  return {
    columns: [
      { id: "section", title: "Production" },
      { id: "quantity", title: "Quantity", ...number, places: 0 },
      { id: "percentage", title: "% of production", ...number },
      { id: "price", title: "Average price", ...money },
      { id: "revenue", title: "Revenue", ...money },
      { id: "profit", title: "Profit", ...money },
    ],
    rows: [sold, hedged, unprotected],
    total,
  };
};

const describeContracts = ({ id }: MarketedCropRecord, { records }: Visit) => ({
  columns: [
    { id: "number", title: "Contract" },
    { id: "buyer", title: "Buyer" },
    { id: "type", title: "Type" },
    { id: "date", title: "Date", kind: "day" as const },
    { id: "quantity", title: "Quantity", ...number, places: 0 },
    { id: "price", title: "Net price", ...money, places: 4 },
    { id: "revenue", title: "Revenue", ...money },
  ],
  rows: records
    .related<CashValues>("CashContract", "marketedCrop", id)
    .filter(({ enabled }) => enabled)
    .map((contract) => {
      const { netPrice, quantity, revenue } = priceContract(contract, records);
      return {
        number: contract.contractNumber,
        buyer: contract.buyer,
        type: tell("CashContractType", contract.contractType),
        date: contract.contractDate,
        quantity,
        price: netPrice,
        revenue,
      };
    }),
});

/** How much of a crop is sold, and what that brings. */
export const cropPositionReport: Report = {
  id: "crop-position",
  title: "Crop position",
  description: "What of a crop is sold, hedged and open to the market, with its contracts.",
  type: "marketing",
  areas: ["marketing", "contracts"],
  parameters: (visit) => {
    const crops = listCrops(visit);
    const choices = crops.map(({ id, name, year }) => ({ label: `${year} ${name}`, value: id }));
    return [
      { id: "crop", type: "dropdown", title: "Crop", choices, default: findUsual(crops)?.id },
    ];
  },
  run: (given, visit) => {
    const wanted = given.textOf("crop");
    const crops = listCrops(visit);
    const crop = wanted ? crops.find(({ id }) => String(id) === wanted) : findUsual(crops);
    if (!crop) throw notFound();
    const commodity = visit.records.demand<Commodity & { abbr: string; color: string }>(
      "Commodity",
      crop.commodity,
    );
    const { abbr, color, name } = commodity;
    const unit = tell("CommodityCustomaryUnit", commodity.defaultYieldUnit);
    const { perAcre, perUnit } = getProductionCosts(crop);
    return {
      year: crop.year,
      commodity: { abbr, color, name },
      headers: [
        { title: "Acres", value: formatCell(crop.acresPlanted, number) },
        { title: "Yield per acre", value: `${formatCell(crop.averageYield, number)} ${unit}` },
        { title: "Cost per acre", value: formatCell(perAcre, money) || "--" },
        { title: `Cost per ${unit}`, value: formatCell(perUnit, money) || "--" },
      ],
      productionSummary: describeProduction(crop, visit),
      contracts: describeContracts(crop, visit),
    };
  },
};
