import { gql, type TypedDocumentNode } from "@apollo/client";
import type {
  GetFieldCropsAndActivitiesQuery,
  GetFieldCropsAndActivitiesQueryVariables,
} from "@/collection/graphql/generated";

/** What grows on a field in a year, and when it was planted. */
export const getFieldCropsAndActivities: TypedDocumentNode<
  GetFieldCropsAndActivitiesQuery,
  GetFieldCropsAndActivitiesQueryVariables
> = gql`
  query getFieldCropsAndActivities($fieldId: Int!, $cropYear: Int!) {
    crops: getFieldCrops(fields: [$fieldId], years: [$cropYear]) {
      ...Crop
      plantingDate
    }
    field: getField(fieldId: $fieldId) {
      id
      centroid
    }
    plantingActivities: getActivities(
      fields: [$fieldId]
      cropYear: $cropYear
      activityTypeCategories: [PLANTING]
    ) @requiresPermission(feature: "activities", actions: ["read"]) {
      id
      crop {
        ...Crop
      }
      date
    }
  }

  fragment Crop on Crop {
    id
    acreage
    commodity {
      id
      gddTbase
      gddTceil
      name
    }
    cropYear
    field {
      id
      name
    }
  }
`;
