/*
 * Selects a field in full, with its crops, land values and place, as the answer to an update. The
 * spread `...ProductionHistory` is only a name here: the operation that is sent must also carry
 * that fragment's definition, or the server can't resolve it.
 */
import { gql, type TypedDocumentNode } from "@apollo/client";
import type { FieldDetailFragment as FieldDetail } from "@/collection/graphql/generated";

export const FieldDetailFragment: TypedDocumentNode<FieldDetail> = gql`
  fragment FieldDetail on Field {
    acreage
    centroid
    county {
      name
    }
    crops {
      id
      acreage
      cropYear
      commodity {
        id
        name
      }
    }
    enterprise {
      id
      name
    }
    group {
      id
      name
    }
    id
    name
    eligibleCarbonClients
    fsaZuvu
    fsaTract
    geometry
    geometricCircumference
    isIrrigated
    isRented
    isTiled
    landlord
    landValuePerAcre
    landValueRate
    landValueTotal
    leafFieldId
    notes
    productionHistory {
      ...ProductionHistory
    }
    provider
    section {
      name
    }
    source
    township {
      name
      range
    }
  }
`;
