import type { FieldReadFunction, Reference, TypePolicy } from "@apollo/client";
import { cashContractPages } from "./cashContractPages";
import { listKeptByPlace } from "./keptByPlace";
import { longList } from "./longList";
import { replacedList } from "./replacedList";

/**
 * Reads a root field as the cached record whose id is the field's argument, so that a detail page
 * finds what a list has already fetched. What the cache lacks is asked of the server.
 */
const answerFromCache =
  (typename: string, argument = "id"): FieldReadFunction<Reference | null> =>
  (existing, { args, canRead, toReference }) => {
    const reference = toReference({ __typename: typename, id: args?.[argument] });
    const isKnownMissing = existing === null && !canRead(reference);
    return isKnownMissing ? null : reference;
  };

const contractTypes = ["CashContract", "FuturesContract", "OptionsContract"];

/** A contract of any kind, which the cache may know from a list. */
const readContract: FieldReadFunction<Reference | null> = (
  existing,
  { args, canRead, toReference },
) =>
  contractTypes
    .map((__typename) => toReference({ __typename, id: args?.id }))
    .find((reference) => canRead(reference)) ?? (existing === null ? null : undefined);

export const QueryTypePolicy: TypePolicy = {
  fields: {
    getActivities: replacedList,
    getActivity: answerFromCache("Activity"),
    getAdvisorRecommendationCommoditiesByYear: replacedList,
    getAdvisorRecommendations: replacedList,
    getAllMaintenanceRecords: replacedList,
    getAllMarketedCrops: replacedList,
    getAllNotes: replacedList,
    getBidsByBuyer: listKeptByPlace,
    getBidsByCounty: listKeptByPlace,
    getCashContracts: cashContractPages,
    getCommodity: answerFromCache("Commodity"),
    getContract: readContract,
    getField: answerFromCache("Field", "fieldId"),
    getFieldCrops: longList,
    getFieldGroups: replacedList,
    getFields: longList,
    getFinancialAccountTransactions: replacedList,
    getFinancialAccounts: replacedList,
    getImplements: replacedList,
    getMachineDataProductMatch: answerFromCache("MachineDataProductMatch"),
    getMachineDataProductMatches: replacedList,
    getNoteById: answerFromCache("Note"),
    getPartialMarketedCrops: replacedList,
    getProductPurchaseSummary: replacedList,
    productDetails: replacedList,
    getProducts: replacedList,
    getProductRecipeIngredients: replacedList,
    getProductRecipes: replacedList,
    getTractors: replacedList,
  },
};
