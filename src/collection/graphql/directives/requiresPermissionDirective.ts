import { DocumentTransform } from "@apollo/client";
import { defaultCache } from "../cache";
import { isPermitted } from "../users/hasPolicyPermissions";
import { GET_CURRENT_USER } from "../users/queries/getCurrentUser";
import { readArgument } from "./readArgument";
import { resolveDirective } from "./resolveDirective";

/**
 * Undefined until the user has been read, which is a cache key of its own.
 */
const readPermissions = () =>
  defaultCache.readQuery({ query: GET_CURRENT_USER })?.currentUser?.policy?.permissions;

/** Leaves out what `@requiresPermission` marks unless the user may do all of its actions. */
export const requiresPermissionDirective = new DocumentTransform(
  (document) =>
    resolveDirective(document, "requiresPermission", (directive) =>
      isPermitted({
        actions: readArgument(directive, "actions") ?? [],
        feature: readArgument(directive, "feature"),
      }),
    ),
  { getCacheKey: (document) => [document, JSON.stringify(readPermissions())] },
);
