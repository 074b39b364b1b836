/*
 * Posts the whole record of screen choices to `/config` and gets it back as `userConfig`.
 */
import { gql, type TypedDocumentNode } from "@apollo/client";
import type {
  UpdateUserConfigMutation,
  UpdateUserConfigMutationVariables,
} from "@/collection/graphql/generated";

/**
 * `sendChanges` writes this answer to the cache under `getUserConfig`, so both must select the
 * same fields.
 */
export const updateUserConfig: TypedDocumentNode<
  UpdateUserConfigMutation,
  UpdateUserConfigMutationVariables
> = gql`
  mutation updateUserConfig($input: UserConfigInput!) {
    userConfig: updateUserConfig(input: $input)
      @rest(type: "UserConfig", path: "/config", method: "POST") {
      activitySortCriteria
      didOnboarding
      fieldSortCriteria
      fieldViewType
      mapBounds {
        center
        zoom
      }
    }
  }
`;
