import { gql, type TypedDocumentNode } from "@apollo/client";
import type { TractorDetailFragment } from "@/collection/graphql/generated";

export const TractorDetail: TypedDocumentNode<TractorDetailFragment> = gql`
  fragment TractorDetail on Tractor {
    id
    equipmentType @client {
      name
    }
    fuelCapacity
    horsepower
    icon
    isRented
    make
    model
    name
    notes
    year
  }
`;
