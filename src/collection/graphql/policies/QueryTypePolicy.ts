import type { TypePolicy } from "@apollo/client";
import { answerFromCache } from "./answerFromCache";
import { cashContractPages } from "./cashContractPages";
import { replacedList } from "./replacedList";

export const QueryTypePolicy: TypePolicy = {
  fields: {
    getActivity: answerFromCache("Activity"),
    getAdvisorRecommendationCommoditiesByYear: replacedList,
    getAdvisorRecommendations: replacedList,
    getAllMarketedCrops: replacedList,
    getBidsByBuyer: replacedList,
    getBidsByCounty: replacedList,
    getCashContracts: cashContractPages,
    getCommodity: answerFromCache("Commodity"),
    getField: answerFromCache("Field", "fieldId"),
    getFieldCrops: replacedList,
    getFieldGroups: replacedList,
    getFields: replacedList,
    getMachineDataProductMatch: answerFromCache("MachineDataProductMatch"),
    getMachineDataProductMatches: replacedList,
    getNoteById: answerFromCache("Note"),
    getPartialMarketedCrops: replacedList,
    // The summaries have no ids: the next answer replaces them.
    getProductPurchaseSummary: { merge: false },
  },
};
