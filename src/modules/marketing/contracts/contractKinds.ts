/*
 * Ties each kind of contract to its GraphQL typename and to its four tracking events, so that
 * pages can look both up by kind instead of branching. The kinds are the keys of the table, and
 * the type of a crop on these pages is defined here as well. Typenames have to match __typename
 * exactly, since stored contracts are checked against them and deletions are sent with them.
 */
import type {
  EditableFuturesContractFragment,
  MarketedCropFragment,
} from "@/collection/graphql/generated";
import {
  MARKETING_MODAL_CASH_CANCEL,
  MARKETING_MODAL_CASH_DELETE,
  MARKETING_MODAL_CASH_OPEN,
  MARKETING_MODAL_CASH_SAVE,
  MARKETING_MODAL_FUTURES_CANCEL,
  MARKETING_MODAL_FUTURES_DELETE,
  MARKETING_MODAL_FUTURES_OPEN,
  MARKETING_MODAL_FUTURES_SAVE,
  MARKETING_MODAL_OPTIONS_CANCEL,
  MARKETING_MODAL_OPTIONS_DELETE,
  MARKETING_MODAL_OPTIONS_OPEN,
  MARKETING_MODAL_OPTIONS_SAVE,
} from "@/lib/metrics";

/** By the names that addresses have for the kinds of contracts. */
export const contractKinds = {
  cash: {
    typename: "CashContract",
    events: {
      cancel: MARKETING_MODAL_CASH_CANCEL,
      delete: MARKETING_MODAL_CASH_DELETE,
      open: MARKETING_MODAL_CASH_OPEN,
      save: MARKETING_MODAL_CASH_SAVE,
    },
  },
  futures: {
    typename: "FuturesContract",
    events: {
      cancel: MARKETING_MODAL_FUTURES_CANCEL,
      delete: MARKETING_MODAL_FUTURES_DELETE,
      open: MARKETING_MODAL_FUTURES_OPEN,
      save: MARKETING_MODAL_FUTURES_SAVE,
    },
  },
  options: {
    typename: "OptionsContract",
    events: {
      cancel: MARKETING_MODAL_OPTIONS_CANCEL,
      delete: MARKETING_MODAL_OPTIONS_DELETE,
      open: MARKETING_MODAL_OPTIONS_OPEN,
      save: MARKETING_MODAL_OPTIONS_SAVE,
    },
  },
} as const;

/**
 * Derived from the table, so a new entry there widens the type. ContractForm treats whatever is
 * neither futures nor options as cash, and would need a branch of its own for it.
 */
export type ContractKind = keyof typeof contractKinds;

/** A contract's crop. That of a stored contract tells less. */
export type ContractCrop = NonNullable<EditableFuturesContractFragment["marketedCrop"]> &
  Partial<Pick<MarketedCropFragment, "disableExchangePricing" | "harvestBasis">>;

/** Whether the farm goes by prices of its own. */
export const isPricedByFarm = ({ commodity, disableExchangePricing }: ContractCrop) =>
  Boolean(disableExchangePricing) || !commodity.isExchangeTraded;
