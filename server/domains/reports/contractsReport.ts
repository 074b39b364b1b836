import sumBy from "lodash-es/sumBy.js";
import type { Records } from "../../records.ts";
import { priceContract } from "../contracts/cashPrices.ts";
import {
  type CashRecord,
  type CashValues,
  getDeliveryWindow,
  isOpen,
} from "../contracts/contractRecords.ts";
import type { Commodity } from "../fields/yields.ts";
import type { TabularReport } from "./report.ts";
import { tell } from "./tell.ts";

/** The contract's row of the report. */
export const describeContract = (contract: CashRecord, records: Records) => {
  const { netPrice, quantity, quantityPriced, revenue } = priceContract(contract, records);
  const delivery = getDeliveryWindow(contract, records);
  const commodity = records.get<Commodity>("Commodity", contract.commodity);
  return {
    number: contract.contractNumber,
    buyer: contract.buyer,
    crop: commodity?.name,
    type: tell("CashContractType", contract.contractType),
    date: contract.contractDate,
    delivery_start: delivery.start,
    delivery_end: delivery.end,
    quantity,
    priced: quantityPriced,
    unit: tell("CommodityCustomaryUnit", commodity?.defaultYieldUnit),
    price: netPrice,
    revenue,
  };
};

/** The grain that is promised to buyers. */
export const contractsReport: TabularReport = {
  id: "contracts",
  title: "Cash contracts",
  description: "The contracts of a crop year, with what is priced and what they bring.",
  type: "tabular",
  areas: ["contracts"],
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
  columns: () => [
    { id: "number", title: "Contract", isRequired: true },
    { id: "buyer", title: "Buyer", isRequired: true },
    { id: "crop", title: "Crop", isRequired: true },
    { id: "type", title: "Type" },
    { id: "date", title: "Date", kind: "day" },
    { id: "delivery_start", title: "Delivery from", kind: "day" },
    { id: "delivery_end", title: "Delivery to", kind: "day" },
    { id: "quantity", title: "Quantity", kind: "number" },
    { id: "priced", title: "Priced", kind: "number" },
    { id: "unit", title: "Unit" },
    { id: "price", title: "Net price", kind: "money", places: 4 },
    { id: "revenue", title: "Revenue", kind: "money" },
  ],
  run: (given, { records }) => {
    const status = given.textOf("status");
    const rows = records
      .list<CashValues>("CashContract", {
        commodity: given.idsOf("commodities"),
        cropYear: given.yearOf("year"),
      })
      .filter((contract) => !status || status === "ALL" || isOpen(contract) === (status === "OPEN"))
      .sort((a, b) => (a.contractDate ?? "").localeCompare(b.contractDate ?? ""))
      .map((contract) => describeContract(contract, records));
    return {
      rows,
      total: { number: "Total", revenue: sumBy(rows, ({ revenue }) => revenue ?? 0) },
    };
  },
};
