export { GlobalContextProvider } from "./GlobalContextProvider";
