/*
 * Asks for the counties nearby, without variables; a county's `fips` is what `GET_BIDS_BY_COUNTY`
 * takes to find bids there.
 */
import { gql, type TypedDocumentNode } from "@apollo/client";
import type {
  GetCountiesNearbyQuery,
  GetCountiesNearbyQueryVariables,
} from "@/collection/graphql/generated";
import { COUNTY_FRAGMENT } from "../fragments/County";

export const GET_COUNTIES: TypedDocumentNode<
  GetCountiesNearbyQuery,
  GetCountiesNearbyQueryVariables
> = gql`
  query GetCountiesNearby {
    getCountiesNearby {
      ...County
    }
  }
  ${COUNTY_FRAGMENT}
`;
