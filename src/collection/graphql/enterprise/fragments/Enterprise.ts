/*
 * Names the fields of a farm's record, for the query that reads it and the mutation that changes
 * it alike.
 */
import { gql, type TypedDocumentNode } from "@apollo/client";
import type { EnterpriseFragment } from "@/collection/graphql/generated";
import { COUNTY_FRAGMENT } from "../../prices/fragments/County";

export const ENTERPRISE_FRAGMENT: TypedDocumentNode<EnterpriseFragment> = gql`
  fragment Enterprise on Enterprise {
    id
    acreage
    address
    address2
    city
    country
    county {
      ...County
    }
    created
    features
    latlng
    name
    phone
    postalCode
    state
    timezone
    totalAcreage
    useType
    updated
    uuid
  }
  ${COUNTY_FRAGMENT}
`;
