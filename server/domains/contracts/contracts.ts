/*
 * Declares the domain of farm contracts: the rights it asks for, the handlers for four record
 * types, and the queries and the mutation that serve them. The small resolvers here only read
 * stored records, apart from the deletion, which goes through the visit. A cash contract has
 * pricelines and scale tickets hanging on it by `contractId`, so its entry also carries a
 * `removed` handler that clears them.
 */
import type { Domain, Resolver } from "../../domain.ts";
import { Refusal } from "../../refusal.ts";
import type { Visit } from "../../visit.ts";
import { listUnderlyings, marketOf } from "../prices/underlyings.ts";
import {
  type CashRecord,
  type CashValues,
  contractTypes,
  type PricelineValues,
} from "./contractRecords.ts";
import { contractResolvers } from "./contractResolvers.ts";
import { getCashContracts } from "./getCashContracts.ts";
import { getContracts } from "./getContracts.ts";
import { saveCash, saveFutures, saveOptions } from "./saveContract.ts";
import { savePriceline } from "./savePriceline.ts";

const getContractBuyerNames: Resolver = (_, __, { records }) => {
  // Contracts with a null or empty buyer drop out here, since `flatMap` flattens the empty array
  // away. The set below matches exactly, so two spellings that differ only in case stay two names.
  const names = records.list<CashValues>("CashContract").flatMap(({ buyer }) => buyer || []);
  return [...new Set(names)].sort((a, b) => a.localeCompare(b)).map((name) => ({ name }));
};

const getContractCommodities: Resolver = (_, __, { records }) => {
  const ids = new Set(records.list<CashValues>("CashContract").map(({ commodity }) => commodity));
  return records.list("Commodity").filter(({ id }) => ids.has(id));
};

/**
 * Symbols already used by the contract or its pricelines come first, then the market's months for
 * the crop year, or for the current year when none is set. Without a market only the used ones
 * remain. The set keeps the first occurrence, so a used A with listed months A and B gives A, B.
 */
const getContractUnderlyings: Resolver = (_, { id }, { records }) => {
  const contract = records.demand<CashValues>("CashContract", id);
  const market = marketOf(contract.commodity, records);
  const year = contract.cropYear ?? new Date().getFullYear();
  const months = market ? listUnderlyings(market, year) : [];
  // What was chosen once stays a choice.
  const chosen = [contract, ...records.related<PricelineValues>("Priceline", "contractId", id)];
  const symbols = [
    ...chosen.flatMap(({ underlying }) => underlying ?? []),
    ...months.map(({ symbol }) => symbol),
  ];
  return { symbols: [...new Set(symbols)] };
};

const deleteContract: Resolver = (_, { id }, visit) => {
  // The id is looked up among all of `contractTypes`, so the record's own `__typename` has to say
  // which type to remove below.
  const contract = visit.records.demand<CashValues>(contractTypes, id);
  if (contract.dataSource === "PARTNER") throw new Refusal(403, "the contract is the buyer's");
  visit.remove(contract.__typename, id);
  return { ok: true };
};

const removeParts = ({ id }: CashRecord, visit: Visit) => {
  for (const type of ["Priceline", "ScaleTicket"]) {
    for (const part of visit.records.related(type, "contractId", id)) visit.remove(type, part.id);
  }
};

/** What the farm has sold, and how it guards against falling prices. */
export const contracts: Domain = {
  rights: { read: "contracts", write: "contracts", delete: "contracts" },
  records: {
    CashContract: { save: saveCash, removed: removeParts },
    FuturesContract: { save: saveFutures },
    OptionsContract: { save: saveOptions },
    Priceline: { save: savePriceline },
  },
  resolvers: {
    Query: {
      getCashContracts,
      getContractBuyerNames,
      getContractCommodities,
      getContractUnderlyings,
      getContracts,
    },
    Mutation: { deleteContract },
    ...contractResolvers,
  },
};
