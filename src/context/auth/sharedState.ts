import { makeVar } from "@apollo/client";

/** Set when a logout starts; the reload that ends it starts afresh. */
export const sharedState = makeVar({ isLoggingOut: false });
