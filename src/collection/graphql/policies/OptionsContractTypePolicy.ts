import type { TypePolicy } from "@apollo/client";

export const OptionsContractTypePolicy: TypePolicy = {
  fields: {
    contractSubtype: (_, { readField }) => readField("contractType"),
  },
};
