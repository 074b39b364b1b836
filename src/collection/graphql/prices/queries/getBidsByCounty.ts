/*
 * Asks for one commodity's bids in a list of counties, which are given by their `fips` code.
 * `bidType` may be left out, the other two variables may not.
 */
import { gql, type TypedDocumentNode } from "@apollo/client";
import type {
  GetBidsByCountyQuery,
  GetBidsByCountyQueryVariables,
} from "@/collection/graphql/generated";
import { BID_FRAGMENT } from "../../marketing/fragments/Bid";

export const GET_BIDS_BY_COUNTY: TypedDocumentNode<
  GetBidsByCountyQuery,
  GetBidsByCountyQueryVariables
> = gql`
  query getBidsByCounty($commodity: Int!, $counties: [String]!, $bidType: BidType) {
    bidsByCounty: getBidsByCounty(commodity: $commodity, counties: $counties, bidType: $bidType) {
      ...Bid
    }
  }
  ${BID_FRAGMENT}
`;
