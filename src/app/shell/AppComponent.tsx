import type { ReactNode } from "react";
import { GlobalContextProvider } from "@/context/global";
import { Shell } from "./Shell";

/** The program's frame around a page; without one it shows that it waits. */
export const AppComponent = ({ children }: { children?: ReactNode }) => (
  <GlobalContextProvider>
    <Shell>{children}</Shell>
  </GlobalContextProvider>
);
