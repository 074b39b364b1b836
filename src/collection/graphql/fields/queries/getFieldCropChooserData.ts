import { type DocumentNode, gql, type TypedDocumentNode } from "@apollo/client";
import type {
  ChooserFieldCropsQuery,
  ChooserFieldCropsQueryVariables,
} from "@/collection/graphql/generated";

/**
 * The crops of a year, and all fields, so that those without a crop can be given one. The cache keeps
 * each list as one value, see `wholeListsLink`.
 */
export const getFieldCropChooserData: TypedDocumentNode<
  ChooserFieldCropsQuery,
  ChooserFieldCropsQueryVariables
> = gql`
  query getFieldCropChooserData($cropYear: Int!) {
    fieldCrops: chooserFieldCrops(cropYear: $cropYear)
    fields: chooserFields(cropYear: $cropYear)
  }
`;

/** What the server is asked for in its place. */
export const fieldCropChooserRequest: DocumentNode = gql`
  query getFieldCropChooserData($cropYear: Int!) {
    fieldCrops: getFieldCrops(years: [$cropYear]) {
      ...ChooserFieldCrop
    }
    fields: getFields {
      ...ChooserField
    }
  }

  fragment ChooserField on Field {
    ...BasicField
    crops(cropYear: $cropYear) {
      commodity {
        ...ChooserCommodity
      }
      id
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
