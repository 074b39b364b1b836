import type { CurrentUser } from "@/collection/graphql/generated";
import { requestLogin } from "@/lib/authentication";
import { LOGIN_LOGIN } from "@/lib/metrics";
import { askedAnew, authentication } from "./authentication";

/** Signs in and resolves to the user, who is in the cache by then. */
export const login = async (email: string, password: string): Promise<CurrentUser> => {
  await requestLogin(email, password);
  const { data } = await authentication({ context: askedAnew, fetchPolicy: "network-only" });
  if (!data?.currentUser) throw new Error("The server names no user after signing in");
  LOGIN_LOGIN.track({ email: data.currentUser.email, outcome: "success" });
  return data.currentUser;
};
