import { gql, type TypedDocumentNode } from "@apollo/client";
import type {
  CreateMarketedCropMutation,
  CreateMarketedCropMutationVariables,
} from "@/collection/graphql/generated";
import { MARKETED_CROP_GOAL_FRAGMENT } from "../fragments/MarketedCropGoal";

export const CREATE_MARKETED_CROP: TypedDocumentNode<
  CreateMarketedCropMutation,
  CreateMarketedCropMutationVariables
> = gql`
  mutation CreateMarketedCrop($input: MarketedCropInput!) {
    createMarketedCrop(input: $input) {
      marketedCrop {
        id
        commodity {
          ...Commodity
        }
        goals {
          ...MarketedCropGoal
        }
        year
      }
    }
  }
  ${MARKETED_CROP_GOAL_FRAGMENT}
`;
