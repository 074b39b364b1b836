/*
 * Lists cash contracts by crop year, status and crop, and supplies the description of a contract
 * that other reports can share. Stored contracts are filtered and sorted first, and only those
 * that remain are described, which adds their prices, their commodity and their delivery window.
 * The columns then read from that description and not from the stored record.
 */
import type { Records } from "../../records.ts";
import { priceContract } from "../contracts/cashPrices.ts";
import {
  type CashRecord,
  type CashValues,
  getDeliveryWindow,
  isOpen,
} from "../contracts/contractRecords.ts";
import type { Commodity } from "../fields/yields.ts";
import { tell } from "./tell.ts";
import { createTabularReport, type ReadingColumn } from "./toTable.ts";

/** A contract with what follows from its lines and the market. */
export const describeContract = (contract: CashRecord, records: Records) => ({
  ...contract,
  ...priceContract(contract, records),
  commodity: records.get<Commodity>("Commodity", contract.commodity),
  delivery: getDeliveryWindow(contract, records),
});

/**
 * Here commodity is the record itself, no longer the id that the stored contract holds, because
 * describeContract sets it after the spreads. It can be undefined, so the columns read it with
 * "?.".
 */
type DescribedContract = ReturnType<typeof describeContract>;

export const contractColumns: ReadingColumn<DescribedContract>[] = [
  {
    id: "number",
    title: "Contract",
    isRequired: true,
    read: ({ contractNumber }) => contractNumber,
  },
  { id: "buyer", title: "Buyer", isRequired: true, read: ({ buyer }) => buyer },
  { id: "crop", title: "Crop", isRequired: true, read: ({ commodity }) => commodity?.name },
  {
    id: "type",
    title: "Type",
    read: ({ contractType }) => tell("CashContractType", contractType),
  },
  { id: "date", title: "Date", kind: "day", read: ({ contractDate }) => contractDate },
  {
    id: "delivery_start",
    title: "Delivery from",
    kind: "day",
    read: ({ delivery }) => delivery.start,
  },
  { id: "delivery_end", title: "Delivery to", kind: "day", read: ({ delivery }) => delivery.end },
  { id: "quantity", title: "Quantity", kind: "number", read: ({ quantity }) => quantity },
  { id: "priced", title: "Priced", kind: "number", read: ({ quantityPriced }) => quantityPriced },
  {
    id: "unit",
    title: "Unit",
    // The unit belongs to the commodity and not to the contract, so it can differ from row to row.
    read: ({ commodity }) => tell("CommodityCustomaryUnit", commodity?.defaultYieldUnit),
  },
  { id: "price", title: "Net price", kind: "money", places: 4, read: ({ netPrice }) => netPrice },
  {
    id: "revenue",
    title: "Revenue",
    kind: "money",
    total: "sum",
    // Only the revenue is summed, since quantities of different crops may be in bushels in one row
    // and in another unit in the next.
    read: ({ revenue }) => revenue,
  },
];

/** The grain that is promised to buyers. */
export const contractsReport = createTabularReport({
  id: "contracts",
  title: "Cash contracts",
  description: "The contracts of a crop year, with what is priced and what they bring.",
  areas: ["contracts"],
  // As a function, this works out the default year whenever the parameters are asked for, not once
  // when the module loads.
  parameters: () => [
    { id: "year", type: "year", title: "Crop year", default: new Date().getFullYear() },
    {
      id: "status",
      type: "dropdown",
      title: "Status",
      default: "ALL",
      choices: [
        { label: "All contracts", value: "ALL" },
        { label: "Open", value: "OPEN" },
        { label: "Closed", value: "CLOSED" },
      ],
    },
    { id: "commodities", type: "commodities", title: "Crops" },
  ],
  list: (given, { records }) => {
    // "OPEN" keeps the contracts for which isOpen is true and "CLOSED" those for which it is
    // false. "ALL" or no status keeps both.
    const status = given.textOf("status");
    // The filter makes a new array, so sorting in place does not reorder the one that list
    // returned.
    return records
      .list<CashValues>("CashContract", {
        commodity: given.idsOf("commodities"),
        cropYear: given.yearOf("year"),
      })
      .filter((contract) => !status || status === "ALL" || isOpen(contract) === (status === "OPEN"))
      .sort((a, b) => (a.contractDate ?? "").localeCompare(b.contractDate ?? ""))
      .map((contract) => describeContract(contract, records));
  },
  columns: () => contractColumns,
});
