import { BaseHttpLink } from "@apollo/client/link/http";
import { settings } from "@/lib/settings";

/** The last link of a client: posts to its endpoint on the page's own origin. */
export const createHttpLink = (uri: string) =>
  new BaseHttpLink({
    uri,
    credentials: "same-origin",
    // Some only tell who asks, for whoever traces the requests.
    includeUnusedVariables: true,
    headers: { "X-Client-Version": settings.clientVersion || "dev" },
  });
