/*
 * Selects the prices of one moment with their timestamp, as each entry of a contract's continuous
 * history.
 */
import { gql, type TypedDocumentNode } from "@apollo/client";
import type { PriceSnapshotFragment } from "@/collection/graphql/generated";

export const PRICE_SNAPSHOT_FRAGMENT: TypedDocumentNode<PriceSnapshotFragment> = gql`
  fragment PriceSnapshot on PriceSnapshot {
    close
    current
    high
    low
    netChange
    open
    priceTimestamp
    __typename
  }
`;
