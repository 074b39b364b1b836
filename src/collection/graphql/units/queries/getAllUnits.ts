import { gql, type TypedDocumentNode } from "@apollo/client";
import type { GetAllUnitsQuery, GetAllUnitsQueryVariables } from "@/collection/graphql/generated";

/** The server's vocabulary: every enumeration with its texts, and the units of inputs. */
export const getAllUnits: TypedDocumentNode<GetAllUnitsQuery, GetAllUnitsQueryVariables> = gql`
  query getAllUnits {
    allEnums: getEnums {
      name
      values {
        ...EnumPair
      }
    }
    seedCountUnits: getUnits(type: SEED_COUNT) {
      ...Unit
    }
    volumeUnits: getUnits(type: VOLUME) {
      ...Unit
    }
    weightUnits: getUnits(type: WEIGHT) {
      ...Unit
    }
  }

  fragment EnumPair on EnumPair {
    data
    display
    value: data
  }

  fragment Unit on Unit {
    abbr
    data
    display
    type
  }
`;
