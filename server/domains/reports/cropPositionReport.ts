/*
 * Builds the marketing report of a single crop: some facts at the head, a summary of how much is
 * sold, hedged and unprotected, and the contracts behind it. The parameters offer the stored
 * crops, run finds the chosen one or the usual one, and the two tables are made from that crop's
 * position and its contracts. Both steps use the same sorted list, so the default offered is also
 * the crop shown when none is chosen.
 */
import { notFound } from "../../refusal.ts";
import type { Visit } from "../../visit.ts";
import type { CashValues } from "../contracts/contractRecords.ts";
import type { Commodity } from "../fields/yields.ts";
import { getProductionCosts } from "../marketing/costs.ts";
import type { MarketedCropRecord, MarketedCropValues } from "../marketing/cropRecords.ts";
import { getPosition } from "../marketing/position.ts";
import { describeContract } from "./contractsReport.ts";
import { formatCell } from "./formatCell.ts";
import type { Report, Table } from "./report.ts";
import { tell } from "./tell.ts";
import { toTable } from "./toTable.ts";

/**
 * The keys pick the parts of the position and their order is the order of the rows. The total must
 * stay last, because describeProduction takes the last row for it.
 */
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

/**
 * These are spread into columns and also handed to formatCell, so the table and the head of the
 * report share the same kinds.
 */
const money = { kind: "money" } as const;
const number = { kind: "number" } as const;

const describeProduction = (crop: MarketedCropRecord, visit: Visit): Table => {
  const position = getPosition(crop, visit.records);
  // Object.keys is typed as plain strings, hence the cast. It returns such keys in the order in
  // which they are written above.
  const names = Object.keys(sections) as (keyof typeof sections)[];
  const { columns, rows } = toTable(
    visit,
    [
      { id: "section", title: "Production", read: ({ section }) => section },
      { id: "quantity", title: "Quantity", ...number, places: 0, read: ({ quantity }) => quantity },
      {
        id: "percentage",
        title: "% of production",
        ...number,
        read: ({ percentage }) => percentage,
      },
      { id: "price", title: "Average price", ...money, read: ({ valuePerUnit }) => valuePerUnit },
      { id: "revenue", title: "Revenue", ...money, read: ({ value }) => value },
      { id: "profit", title: "Profit", ...money, read: ({ profit }) => profit },
    ],
    names.map((name) => ({ ...position[name], section: sections[name] })),
  );
  // The four rows become three and a total. The total is the position's own, so its average price
  // and percentage are not sums of the rows above.
  return { columns, rows: rows.slice(0, -1), total: rows.at(-1) };
};

/**
 * Only enabled contracts tied to this very crop are listed. They pass through describeContract, so
 * net price and revenue are worked out as in the contracts report.
 */
const describeContracts = ({ id }: MarketedCropRecord, visit: Visit) =>
  toTable(
    visit,
    [
      { id: "number", title: "Contract", read: ({ contractNumber }) => contractNumber },
      { id: "buyer", title: "Buyer", read: ({ buyer }) => buyer },
      {
        id: "type",
        title: "Type",
        read: ({ contractType }) => tell("CashContractType", contractType),
      },
      { id: "date", title: "Date", kind: "day", read: ({ contractDate }) => contractDate },
      { id: "quantity", title: "Quantity", ...number, places: 0, read: ({ quantity }) => quantity },
      { id: "price", title: "Net price", ...money, places: 4, read: ({ netPrice }) => netPrice },
      { id: "revenue", title: "Revenue", ...money, read: ({ revenue }) => revenue },
    ],
    visit.records
      .related<CashValues>("CashContract", "marketedCrop", id)
      .filter(({ enabled }) => enabled)
      .map((contract) => describeContract(contract, visit.records)),
  );

/** How much of a crop is sold, and what that brings. */
export const cropPositionReport: Report = {
  id: "crop-position",
  title: "Crop position",
  description: "What of a crop is sold, hedged and open to the market, with its contracts.",
  type: "marketing",
  areas: ["marketing", "contracts"],
  parameters: (visit) => {
    // findUsual relies on this order: if no crop is of the current year, it takes the first, which
    // is of the latest year stored.
    const crops = listCrops(visit);
    // The year is part of the label because the same crop can return each year, as in "2023 Corn"
    // and "2022 Corn".
    const choices = crops.map(({ id, name, year }) => ({ label: `${year} ${name}`, value: id }));
    return [
      { id: "crop", type: "dropdown", title: "Crop", choices, default: findUsual(crops)?.id },
    ];
  },
  run: (given, visit) => {
    const wanted = given.textOf("crop");
    const crops = listCrops(visit);
    // The choice arrives as text, so the ids are compared as text too. An unknown id does not fall
    // back to the usual crop but ends in notFound, as does a farm without crops.
    const crop = wanted ? crops.find(({ id }) => String(id) === wanted) : findUsual(crops);
    if (!crop) throw notFound();
    const commodity = visit.records.demand<Commodity & { abbr: string; color: string }>(
      "Commodity",
      crop.commodity,
    );
    // Only these three values go into the answer, not the whole commodity record.
    const { abbr, color, name } = commodity;
    const unit = tell("CommodityCustomaryUnit", commodity.defaultYieldUnit);
    // Below, a cost that formats to an empty text is shown as "--".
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
