import { gql, type TypedDocumentNode } from "@apollo/client";
import type {
  GetFieldCropChooserDataQuery,
  GetFieldCropChooserDataQueryVariables,
} from "@/collection/graphql/generated";

/** The crops of a year, and all fields, so that those without a crop can be given one. */
export const getFieldCropChooserData: TypedDocumentNode<
  GetFieldCropChooserDataQuery,
  GetFieldCropChooserDataQueryVariables
> = gql`
  query getFieldCropChooserData($cropYear: Int!) {
    fieldCrops: getFieldCrops(years: [$cropYear]) {
      ...ChooserFieldCrop
    }
    fields: getFields {
      ...BasicField
      crops(cropYear: $cropYear) {
        commodity {
          ...ChooserCommodity
        }
        id
      }
    }
  }

  fragment ChooserFieldCrop on Crop {
    acreage
    commodity {
      ...ChooserCommodity
    }
    cropYear
    field {
      ...BasicField
    }
    id
    marketedCrop {
      id
      name
    }
  }

  fragment ChooserCommodity on Commodity {
    color
    id
    name
  }
`;
