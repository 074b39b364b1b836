/*
 * Loads Apollo Client's full message texts on demand, when `settings.showGraphQLErrors` is on.
 */
import { settings } from "@/lib/settings";

if (settings.showGraphQLErrors) {
  import("@apollo/client/dev").then(({ loadDevMessages, loadErrorMessages }) => {
    loadDevMessages();
    loadErrorMessages();
  });
}
