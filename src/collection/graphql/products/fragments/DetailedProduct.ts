import { gql, type TypedDocumentNode } from "@apollo/client";
import type { DetailedProductFragment } from "@/collection/graphql/generated";

export const DetailedProduct: TypedDocumentNode<DetailedProductFragment> = gql`
  fragment DetailedProduct on BaseProduct {
    id
    isUsed
    name
    public
    shortDescription @client
    type
    unitType
    __typename
    ... on ChemicalProduct {
      brand
      chemicalType
      epaNumber
      manufacturer
      notes
      restrictedUse
    }
    ... on FertilizerProduct {
      brand
      manufacturer
      notes
      percentNitrogen
      percentPhosphate
      percentPotash
    }
    ... on SeedProduct {
      brand
      commodity {
        id
        defaultSeedApplyUnit
        defaultSeedPurchaseUnit
        defaultYieldUnit
        name
        seedUnitType
      }
      manufacturer
      notes
    }
  }
`;
