import type { CashContractType } from "@/collection/graphql/generated";

export interface Sale {
  type: CashContractType;
  buyer: string;
  /** Is a percentage of the crop; the last sale empties the bins. */
  share: number | "rest";
  /** Like the delivery in days from the new year of the crop's year, which is harvested from day 270 on. */
  booked: number;
  delivery: readonly [first: number, last: number];
  /** What is settled of the price when it is booked; the rest is before delivery. */
  settles: "all" | "futures" | "basis";
  /** Whether the buyer has sent the contract. */
  isImported?: boolean;
  product?: string;
}

/** A sale on the calendar, in days since 1970. */
export interface Deal extends Omit<Sale, "share"> {
  quantity: number;
  /** Nobody has said yet which plan it belongs to. */
  isLoose?: boolean;
}

/** How the farm sells a crop: some of it before it is planted, the last of it before the next is cut. */
export const sales: Record<string, readonly Sale[]> = {
  Corn: [
    {
      type: "HEDGE_TO_ARRIVE",
      buyer: "Brantwick",
      share: 9,
      booked: -56,
      delivery: [277, 303],
      settles: "futures",
      isImported: true,
    },
    {
      type: "AUTOMATIC",
      buyer: "Brantwick",
      share: 5,
      booked: -22,
      delivery: [370, 396],
      settles: "futures",
      isImported: true,
      product: "Season Average",
    },
    {
      type: "CASH",
      buyer: "Heartland Cooperative",
      share: 14,
      booked: 76,
      delivery: [284, 311],
      settles: "all",
    },
    {
      type: "BASIS",
      buyer: "Skunk River Ethanol",
      share: 8,
      booked: 171,
      delivery: [397, 423],
      settles: "basis",
    },
    {
      type: "SPOT",
      buyer: "Colo Grain & Feed",
      share: 1,
      booked: 296,
      delivery: [296, 298],
      settles: "all",
    },
    {
      type: "CASH",
      buyer: "Des Moines Terminal",
      share: 19,
      booked: 336,
      delivery: [375, 401],
      settles: "all",
    },
    {
      type: "CASH",
      buyer: "Heartland Cooperative",
      share: 21,
      booked: 434,
      delivery: [455, 484],
      settles: "all",
    },
    {
      type: "SPOT",
      buyer: "Skunk River Ethanol",
      share: "rest",
      booked: 529,
      delivery: [529, 541],
      settles: "all",
    },
  ],
  Soybeans: [
    {
      type: "CASH",
      buyer: "Jewell Soy Processing",
      share: 12,
      booked: -45,
      delivery: [271, 288],
      settles: "all",
    },
    {
      type: "CASH",
      buyer: "Heartland Cooperative",
      share: 10,
      booked: -19,
      delivery: [368, 390],
      settles: "all",
    },
    {
      type: "CASH",
      buyer: "Jewell Soy Processing",
      share: 24,
      booked: 143,
      delivery: [280, 300],
      settles: "all",
    },
    {
      type: "SPOT",
      buyer: "Iowa River Grain",
      share: "rest",
      booked: 441,
      delivery: [441, 452],
      settles: "all",
    },
  ],
};
