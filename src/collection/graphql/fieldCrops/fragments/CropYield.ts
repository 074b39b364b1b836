import { gql, type TypedDocumentNode } from "@apollo/client";
import type { CropYieldFragment } from "@/collection/graphql/generated";

/** What a crop has yielded. Most of it follows from the acres, so changes of these ask for it too. */
export const CROP_YIELD: TypedDocumentNode<CropYieldFragment> = gql`
  fragment CropYield on Crop {
    id
    yield
    yieldPerAcre
    yieldStoredAmount
    yieldStoredRate
    yieldStoredUnit
    yieldTotal
    yieldUnit
  }
`;
