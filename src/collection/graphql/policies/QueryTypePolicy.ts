import type { TypePolicy } from "@apollo/client";
import { answerFromCache } from "./answerFromCache";
import { cashContractPages } from "./cashContractPages";
import { replacedList } from "./replacedList";

export const QueryTypePolicy: TypePolicy = {
  fields: {
    getActivity: answerFromCache("Activity"),
    getCashContracts: cashContractPages,
    getCommodity: answerFromCache("Commodity"),
    getField: answerFromCache("Field", "fieldId"),
    getFieldCrops: replacedList,
    getFieldGroups: replacedList,
    getFields: replacedList,
    getMachineDataProductMatch: answerFromCache("MachineDataProductMatch"),
    getNoteById: answerFromCache("Note"),
    // The summaries have no ids: the next answer replaces them.
    getProductPurchaseSummary: { merge: false },
  },
};
