export { authentication } from "./authentication";
export { login } from "./login";
export { logout } from "./logout";
