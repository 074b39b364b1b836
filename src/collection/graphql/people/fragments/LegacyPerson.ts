/*
 * Names the fields of a person that are read back after adding or changing one. Both mutations
 * embed it, so a new field affects both.
 */
import { gql, type TypedDocumentNode } from "@apollo/client";
import type { LegacyPersonFragment } from "@/collection/graphql/generated";

export const LEGACY_PERSON: TypedDocumentNode<LegacyPersonFragment> = gql`
  fragment LegacyPerson on LegacyPerson {
    id
    created
    email
    enabled
    enterpriseId
    firstName
    icon
    isArchived
    isFinancial
    landingPage
    lastLogin
    lastName
    name
    notes
    phone
    role
    updated
  }
`;
