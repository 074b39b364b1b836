/*
 * Asks for the bids of a list of buyers, with each buyer's address and position and the commodity
 * behind the bid. `Commodity` is spread without its definition, so the client has to know that
 * fragment by name.
 */
import { gql, type TypedDocumentNode } from "@apollo/client";
import type {
  GetBidsByBuyerQuery,
  GetBidsByBuyerQueryVariables,
} from "@/collection/graphql/generated";

export const GET_BIDS_BY_BUYER: TypedDocumentNode<
  GetBidsByBuyerQuery,
  GetBidsByBuyerQueryVariables
> = gql`
  query getBidsByBuyer($buyers: [Int]!) {
    bids: getBidsByBuyer(buyers: $buyers) {
      basis
      bidType
      buyer {
        id
        acceptsOfferDelivery
        address
        city
        distance
        latitude
        longitude
        name
        phone
        state
        zip
      }
      delivery
      price
      underlying {
        commodity {
          ...Commodity
        }
        shortName
      }
    }
  }
`;
