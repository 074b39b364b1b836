import type { TypePolicy } from "@apollo/client";
import { answerFromCache } from "./answerFromCache";
import { cashContractPages } from "./cashContractPages";
import { replacedList } from "./replacedList";

export const QueryTypePolicy: TypePolicy = {
  fields: {
    getActivities: replacedList,
    getActivity: answerFromCache("Activity"),
    getAdvisorRecommendationCommoditiesByYear: replacedList,
    getAdvisorRecommendations: replacedList,
    getAllMaintenanceRecords: replacedList,
    getAllMarketedCrops: replacedList,
    getBidsByBuyer: replacedList,
    getBidsByCounty: replacedList,
    getCashContracts: cashContractPages,
    getCommodity: answerFromCache("Commodity"),
    getField: answerFromCache("Field", "fieldId"),
    getFieldCrops: replacedList,
    getFieldGroups: replacedList,
    getFields: replacedList,
    getImplements: replacedList,
    getMachineDataProductMatch: answerFromCache("MachineDataProductMatch"),
    getMachineDataProductMatches: replacedList,
    getNoteById: answerFromCache("Note"),
    getPartialMarketedCrops: replacedList,
    getProductPurchaseSummary: replacedList,
    getProducts: replacedList,
    getProductRecipeIngredients: replacedList,
    getProductRecipes: replacedList,
    getTractors: replacedList,
  },
};
