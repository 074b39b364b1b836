import { useAuth } from "@/context/auth";
import { LoginPage } from "./LoginPage";

/** Signs a visitor in; then the page starts anew. */
export const Login = () => <LoginPage logIn={useAuth().login} />;
