/*
 * Selects a county's names and codes; queries include this constant and spread it as `County`.
 */
import { gql, type TypedDocumentNode } from "@apollo/client";
import type { CountyFragment } from "@/collection/graphql/generated";

export const COUNTY_FRAGMENT: TypedDocumentNode<CountyFragment> = gql`
  fragment County on County {
    id
    name
    fips
    stateName
    stateFips
    stateAbbr
  }
`;
