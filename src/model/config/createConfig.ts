import { restClient } from "@/collection/graphql/clients";
import { GET_CURRENT_USER } from "@/collection/graphql/users";
import { ServerConfig } from "./ServerConfig";

/** The record of the signed-in user, read as soon as it is known who that is. */
export const createConfig = (): ServerConfig => {
  const config = new ServerConfig();
  const subscription = restClient
    .watchQuery({ query: GET_CURRENT_USER, fetchPolicy: "cache-only" })
    .subscribe(() => {
      const user = restClient.readQuery({ query: GET_CURRENT_USER })?.currentUser;
      if (!user) return;
      // The first answer may come before `subscribe` returns.
      queueMicrotask(() => subscription.unsubscribe());
      config.hydrate(user);
    });
  return config;
};
