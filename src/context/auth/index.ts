export { AuthContextProvider } from "./AuthContextProvider";
export type { Session } from "./authContext";
export { authentication } from "./lib/authentication";
export { useAuth } from "./useAuth";
