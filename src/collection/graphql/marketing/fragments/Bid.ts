/*
 * Selects a bid with its prices, its buyer and its price history. The underlying's commodity is
 * picked field by field and no other fragment is spread, so a document needs only this definition.
 */
import { gql, type TypedDocumentNode } from "@apollo/client";
import type { BidFragment } from "@/collection/graphql/generated";

export const BID_FRAGMENT: TypedDocumentNode<BidFragment> = gql`
  fragment Bid on Bid {
    basis
    bidType
    buyer {
      id
      acceptsOfferDelivery
      address
      city
      distance
      fullName
      name
      state
      zip
    }
    delivery
    history {
      close
      date
      high
      low
      netChange
      open
      percentChange
    }
    netChange
    percentChange
    price
    timestamp
    underlying {
      commodity {
        abbr
        color
        name
      }
      month
      year
    }
  }
`;
