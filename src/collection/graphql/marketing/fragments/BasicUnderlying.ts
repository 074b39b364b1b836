/*
 * Selects an underlying's names, market price and expiration dates. Commodity is spread by name
 * only, without its definition.
 */
import { gql, type TypedDocumentNode } from "@apollo/client";
import type { BasicUnderlyingFragment } from "@/collection/graphql/generated";

export const BasicUnderlying: TypedDocumentNode<BasicUnderlyingFragment> = gql`
  fragment BasicUnderlying on Underlying {
    commodity {
      ...Commodity
    }
    currentMarketPrice
    expirationDate
    fullName
    futuresExpirationDate
    optionsExpirationDate
    shortName
    symbol
  }
`;
