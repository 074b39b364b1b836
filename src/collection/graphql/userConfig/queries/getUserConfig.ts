/*
 * Reads the screen choices from `/config`; saves also write their result to the cache under this
 * query.
 */
import { gql, type TypedDocumentNode } from "@apollo/client";
import type {
  GetUserConfigQuery,
  GetUserConfigQueryVariables,
} from "@/collection/graphql/generated";

/**
 * A new field also belongs in `UserConfigSchema`, as saving strips what that doesn't know.
 */
export const getUserConfig: TypedDocumentNode<GetUserConfigQuery, GetUserConfigQueryVariables> =
  gql`
  query getUserConfig {
    userConfig @rest(type: "UserConfig", path: "/config") {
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
