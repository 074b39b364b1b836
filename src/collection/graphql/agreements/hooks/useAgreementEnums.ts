/*
 * Asks the marketing client for four lists of value and text pairs and turns each into a lookup
 * from value to text. The result keeps its identity until the answer changes.
 */
import { useQuery } from "@apollo/client/react";
import { useMemo } from "react";
import { marketingClient } from "@/collection/graphql/clients";
import type { EnumPair } from "@/collection/graphql/generated";
import { GET_AGREEMENT_ENUMS } from "../queries/getAgreementEnums";

/**
 * A value listed twice keeps its last text; one that isn't listed reads as undefined, hence the
 * Partial.
 */
const toTexts = (pairs: Pick<EnumPair, "data" | "display">[]): Partial<Record<string, string>> =>
  Object.fromEntries(pairs.map(({ data, display }) => [data, display]));

/** The texts for each value of an agreement, as `loanTypes.FSA_DIRECT`; nothing until they are known. */
export const useAgreementEnums = () => {
  const { data } = useQuery(GET_AGREEMENT_ENUMS, { client: marketingClient });
  return useMemo(
    () =>
      data && {
        agreementTypes: toTexts(data.agreementTypes),
        leaseTermTypes: toTexts(data.leaseTermTypes),
        loanTypes: toTexts(data.loanTypes),
        revenueSourceTypes: toTexts(data.revenueSourceTypes),
      },
    [data],
  );
};
