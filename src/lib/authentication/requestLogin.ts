import { postJson } from "./postJson";
import { forgetLogout } from "./requestLogout";

/** Starts a session, or fails with the server's word for why not. */
export const requestLogin = async (email: string, password: string): Promise<void> => {
  const response = await postJson("login", { email, password });
  const { error } = Object(await response.json());
  if (!response.ok) throw new Error(error);
  forgetLogout();
};
