import type { ContractStatus } from "@/collection/graphql/generated";
import { roundDecimal } from "@/lib/decimal";
import type {
  CashValues,
  FuturesValues,
  OptionsValues,
  PricelineValues,
} from "../domains/contracts/contractRecords.ts";
import type { MarketedCropRecord, MarketedCropValues } from "../domains/marketing/cropRecords.ts";
import { getUsualMonth, marketOf } from "../domains/prices/underlyings.ts";
import { elevators } from "../market/elevators.ts";
import type { FuturesMonth } from "../market/months.ts";
import { getFuturesPrice, minuteOfDay } from "../market/prices.ts";
import { fromDay, today } from "../weather/calendar.ts";
import type { Sample } from "./sample.ts";

interface Sale {
  type: CashValues["contractType"];
  buyer: string;
  /** Of the crop, in percent. */
  share: number;
  /** Days from today. */
  booked: number;
  delivery: readonly [first: number, last: number];
  /** What is settled of the price. */
  settled: "all" | "futures" | "basis";
  status?: ContractStatus;
  /** Came from the buyer. */
  isImported?: boolean;
  product?: string;
}

const sales: Record<string, Sale[]> = {
  Corn: [
    {
      type: "CASH",
      buyer: "Heartland Cooperative",
      share: 12,
      booked: -214,
      delivery: [-68, -41],
      settled: "all",
      status: "CLOSED",
    },
    {
      type: "HEDGE_TO_ARRIVE",
      buyer: "Brantwick",
      share: 9,
      booked: -163,
      delivery: [18, 49],
      settled: "futures",
      isImported: true,
    },
    {
      type: "AUTOMATIC",
      buyer: "Brantwick",
      share: 5,
      booked: -131,
      delivery: [49, 79],
      settled: "futures",
      isImported: true,
      product: "Season Average",
    },
    {
      type: "BASIS",
      buyer: "Skunk River Ethanol",
      share: 8,
      booked: -77,
      delivery: [26, 56],
      settled: "basis",
    },
    {
      type: "SPOT",
      buyer: "Colo Grain & Feed",
      share: 1,
      booked: -16,
      delivery: [-16, -14],
      settled: "all",
      status: "CLOSED",
    },
  ],
  Soybeans: [
    {
      type: "CASH",
      buyer: "Jewell Soy Processing",
      share: 22,
      booked: -186,
      delivery: [-55, -34],
      settled: "all",
    },
    {
      type: "CASH",
      buyer: "Heartland Cooperative",
      share: 10,
      booked: -39,
      delivery: [33, 63],
      settled: "all",
    },
  ],
};

const inLoads = (quantity: number) => Math.max(500, Math.round(quantity / 500) * 500);
const priceOn = (month: FuturesMonth, offset: number) =>
  getFuturesPrice(month, minuteOfDay(today() + offset));

const plantLocations = ({ records }: Sample) =>
  new Map(
    elevators.map(({ city, name }) => {
      const { id } = records.create("PricelineLocation", { publicName: `${name}, ${city}` });
      return [name, id];
    }),
  );

const weighLoads = (
  sample: Sample,
  contractId: number,
  { quantity, last }: { quantity: number; last: number },
) => {
  const { day, random, records } = sample;
  const loads = Math.min(4, Math.ceil(quantity / 950));
  for (let load = 0; load < loads; load++) {
    const gross = Math.round(quantity / loads);
    const dock = Math.round(gross * random.between(0, 0.012));
    records.create("ScaleTicket", {
      contractId,
      date: day(last - 2 * (loads - load)),
      dockAmount: dock,
      grossAmount: gross,
      moisturePercentage: Math.round(random.between(13.1, 15.9) * 10) / 10,
      netAmount: gross - dock,
      netWeight: (gross - dock) * 56,
      ticketId: `${random.whole(20000, 99999)}`,
    });
  }
};

const createSeller = (sample: Sample) => {
  const { day, random, records } = sample;
  const locations = plantLocations(sample);
  return (crop: MarketedCropRecord, month: FuturesMonth, sale: Sale, isAssigned = true) => {
    const [first, last] = sale.delivery;
    const quantity = inLoads((crop.acresPlanted * crop.averageYield * sale.share) / 100);
    const isDone = sale.status === "CLOSED";
    const values: CashValues = {
      basis: sale.settled === "basis" ? -0.11 : null,
      buyer: sale.buyer,
      commodity: crop.commodity,
      contractDate: day(sale.booked),
      contractNumber: `${sale.buyer.slice(0, 2).toUpperCase()}-${random.whole(10000, 99999)}`,
      contractStatus: sale.status ?? "OPEN",
      contractType: sale.type,
      cropYear: crop.year,
      dataSource: sale.isImported ? "PARTNER" : "USER",
      deliveryEndDate: day(last),
      deliveryStartDate: day(first),
      enabled: true,
      marketedCrop: isAssigned ? crop.id : null,
      notes: null,
      product: sale.product ?? null,
      quantity,
      quantityCanceled: 0,
      quantityDelivered: isDone ? quantity : 0,
      underlying: month.symbol,
    };
    const { id: contractId } = records.create("CashContract", values);
    if (isDone) weighLoads(sample, contractId, { quantity, last });
    if (sale.settled === "basis") return;
    const line: PricelineValues = {
      additionalAdjustments: sale.isImported ? 0.02 : null,
      adjustments: 0,
      basis: sale.settled === "all" ? roundDecimal((crop.harvestBasis ?? 0) + 0.04, 2) : null,
      contractId,
      deliveryEndDate: day(last),
      deliveryLocation: locations.get(sale.buyer),
      deliveryStartDate: day(first),
      futuresPrice: priceOn(month, sale.booked),
      priceDate: day(sale.booked),
      quantityPriced: quantity,
      sequenceNumber: 1,
      underlying: month.symbol,
    };
    records.create("Priceline", line);
  };
};

const trade = ({ day, records }: Sample, crop: MarketedCropRecord, month: FuturesMonth) => {
  const common = {
    commodity: crop.commodity,
    contractStatus: "OPEN" as const,
    enabled: true,
    marketedCrop: crop.id,
    notes: null,
    underlying: month.symbol,
  };
  const futures: FuturesValues[] = [
    {
      ...common,
      contractDate: day(-97),
      contractPrice: priceOn(month, -97),
      contractType: "SHORT_FUTURES",
      quantity: 15000,
    },
    {
      ...common,
      contractDate: day(-28),
      contractPrice: priceOn(month, -28),
      contractType: "LONG_FUTURES",
      enabled: false,
      quantity: 5000,
    },
    {
      ...common,
      contractDate: day(-240),
      contractPrice: priceOn(month, -240),
      contractStatus: "CLOSED",
      contractType: "SHORT_FUTURES",
      quantity: 10000,
      settlementPrice: priceOn(month, -120),
    },
  ];
  const strike = roundDecimal(priceOn(month, -60), 1);
  const options: OptionsValues[] = [
    {
      ...common,
      contractDate: day(-60),
      contractType: "LONG_PUT",
      premium: 0.21,
      quantity: 20000,
      strikePrice: strike,
    },
    {
      ...common,
      contractDate: day(-60),
      contractType: "SHORT_CALL",
      premium: 0.14,
      quantity: 10000,
      strikePrice: roundDecimal(strike + 0.6, 1),
    },
    {
      ...common,
      contractDate: day(-230),
      contractStatus: "CLOSED",
      contractType: "LONG_PUT",
      premium: 0.18,
      quantity: 10000,
      revenueImpact: 950,
      strikePrice: strike,
    },
  ];
  const ends = fromDay(month.lastDay);
  const optionsEnd = fromDay(month.lastOptionsDay);
  for (const one of futures) records.create("FuturesContract", { ...one, expirationDate: ends });
  for (const one of options) {
    records.create("OptionsContract", { ...one, expirationDate: optionsEnd });
  }
};

/** A large farm sells by the truck. */
const extraSales = { small: 0, large: 40 };

/** How the farm has sold its crops so far. */
export const plantContracts = (sample: Sample) => {
  const { records, day, size } = sample;
  const thisYear = Number(day(0).slice(0, 4));
  const sell = createSeller(sample);
  for (const crop of records.list<MarketedCropValues>("MarketedCrop")) {
    const market = marketOf(crop.commodity, records);
    if (!market || crop.year > thisYear) continue;
    const month = getUsualMonth(market, crop.year);
    const later = 365 * (crop.year - thisYear);
    for (const sale of sales[crop.name]) {
      const [first, last] = sale.delivery;
      const isPast = later < 0;
      sell(crop, month, {
        ...sale,
        booked: sale.booked + later,
        delivery: [first + later, last + later],
        settled: isPast ? "all" : sale.settled,
        status: isPast ? "CLOSED" : sale.status,
      });
    }
    if (crop.year < thisYear) continue;
    trade(sample, crop, month);
    // Nobody has said yet which plan this one belongs to.
    const [first] = sales[crop.name];
    const unassigned = { ...first, buyer: "Des Moines Terminal", booked: -9, share: 3 };
    sell(crop, month, { ...unassigned, delivery: [40, 70], status: "OPEN" }, false);
    for (let extra = 0; extra < extraSales[size]; extra++) {
      sell(crop, month, { ...first, booked: -200 + 4 * extra, share: 0.3 });
    }
  }
};
