import { type DocumentNode, gql, type TypedDocumentNode } from "@apollo/client";
import type {
  ProfitAndLossFiguresQuery,
  ProfitAndLossFiguresQueryVariables,
} from "@/collection/graphql/generated";
import { PROFIT_AND_LOSS_YEAR } from "../fragments/ProfitAndLossYear";

/** What a crop year has cost and earned. The cache keeps it as one value, see `wholeListsLink`. */
export const GET_PROFIT_AND_LOSS: TypedDocumentNode<
  ProfitAndLossFiguresQuery,
  ProfitAndLossFiguresQueryVariables
> = gql`
  query GetProfitAndLossForYear($cropYear: Int!) {
    profitAndLossData: profitAndLossFigures(cropYear: $cropYear)
  }
`;

/** What the server is asked for in its place. */
export const profitAndLossRequest: DocumentNode = gql`
  query GetProfitAndLossForYear($cropYear: Int!) {
    profitAndLossData: getProfitAndLossForYear(cropYear: $cropYear) {
      ...ProfitAndLossYear
    }
  }
  ${PROFIT_AND_LOSS_YEAR}
`;
