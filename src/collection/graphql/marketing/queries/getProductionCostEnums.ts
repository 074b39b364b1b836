/*
 * Asks in one request for the choices of two enums, the units and the categories of production
 * costs. The aliases keep the answers apart, since both call getEnum.
 */
import { gql, type TypedDocumentNode } from "@apollo/client";
import type {
  GetProductionCostEnumsQuery,
  GetProductionCostEnumsQueryVariables,
} from "@/collection/graphql/generated";

export const PRODUCTION_COST_ENUMS: TypedDocumentNode<
  GetProductionCostEnumsQuery,
  GetProductionCostEnumsQueryVariables
> = gql`
  query GetProductionCostEnums {
    productionCostUnits: getEnum(enum: "ProductionCostUnit") {
      data
      display
    }
    productionCostCategory: getEnum(enum: "ProductionCostCategory") {
      data
      display
    }
  }
`;
