import type { TypePolicy } from "@apollo/client";
import { answerFromCache } from "./answerFromCache";
import { cashContractPages } from "./cashContractPages";

export const QueryTypePolicy: TypePolicy = {
  fields: {
    getActivity: answerFromCache("Activity"),
    getCashContracts: cashContractPages,
    getCommodity: answerFromCache("Commodity"),
    getField: answerFromCache("Field", "fieldId"),
    getMachineDataProductMatch: answerFromCache("MachineDataProductMatch"),
    getNoteById: answerFromCache("Note"),
  },
};
