import { gql, type TypedDocumentNode } from "@apollo/client";
import type { MinimalListedActivityFragment } from "@/collection/graphql/generated";

/** What the list of a whole year shows. Computing the cache's own fields for each would slow it down. */
export const MinimalListedActivity: TypedDocumentNode<MinimalListedActivityFragment> = gql`
  fragment MinimalListedActivity on Activity {
    id
    acreage
    date
    geometry
    geometricCircumference
    isAAR
    isMachineData
    isWorkOrder
    machineDataProviders
    status
    totalCostPerAcre
    totalCostTotal
    crop {
      id
      acreage
      commodity {
        id
        name
      }
      cropYear
    }
    field {
      id
      acreage
      name
    }
    implements {
      id
      name
    }
    inputs {
      ...ActivityInputDetail
    }
    people {
      id
      name
    }
    tractors {
      id
      name
    }
    type {
      id
      category
      name
    }
  }
`;
