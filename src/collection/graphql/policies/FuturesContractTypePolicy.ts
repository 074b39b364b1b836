import type { TypePolicy } from "@apollo/client";

export const FuturesContractTypePolicy: TypePolicy = {
  fields: {
    contractSubtype: (_, { readField }) => readField("contractType"),
  },
};
