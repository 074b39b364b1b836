/*
 * Sends a recommendation preference and gets back only whether it succeeded. No changed record
 * comes with the answer, so lists that depend on the preference have to be read again.
 */
import { gql, type TypedDocumentNode } from "@apollo/client";
import type {
  SetZenthraPlusRecommendationsPreferenceMutation,
  SetZenthraPlusRecommendationsPreferenceMutationVariables,
} from "@/collection/graphql/generated";

export const setZenthraPlusRecommendationsPreference: TypedDocumentNode<
  SetZenthraPlusRecommendationsPreferenceMutation,
  SetZenthraPlusRecommendationsPreferenceMutationVariables
> = gql`
  mutation setZenthraPlusRecommendationsPreference(
    $input: ZenthraPlusRecommendationsPreferenceInput!
  ) {
    setZenthraPlusRecommendationsPreference(input: $input) {
      success
    }
  }
`;
