/*
 * Nests the providers by what they need from each other. LaunchDarklyProvider calls useAuth, which
 * throws without a session above it, so AuthContextProvider has to stay outside. Until the session
 * has loaded and the flags have settled, a placeholder stands in for everything further in, the
 * children included.
 */
import { ApolloProvider } from "@apollo/client/react";
import { cache } from "@emotion/css";
import { CacheProvider } from "@emotion/react";
import type { ReactNode } from "react";
import { marketingClient } from "@/collection/graphql/clients";
import { ConfigProvider, theme } from "@/components/ra-di";
import { AuthContextProvider } from "@/context/auth";
import { isNative } from "@/mobile";
import { MobileForcedAppUpdateContextProvider } from "@/mobile/forced-update";
import { LaunchDarklyProvider } from "./LaunchDarklyProvider";

/**
 * What every screen stands in: one style cache, the kit's configuration, the session, the release
 * flags, the forced-update state and the main data client.
 */
export const GlobalContextProvider = ({ children }: { children: ReactNode }) => {
  const config = { datePicker: { forceNative: isNative(), outputFormat: "yyyy-MM-dd" } };
  return (
    <CacheProvider value={cache}>
      <ConfigProvider config={config} theme={theme}>
        <AuthContextProvider>
          <LaunchDarklyProvider>
            <MobileForcedAppUpdateContextProvider>
              <ApolloProvider client={marketingClient}>{children}</ApolloProvider>
            </MobileForcedAppUpdateContextProvider>
          </LaunchDarklyProvider>
        </AuthContextProvider>
      </ConfigProvider>
    </CacheProvider>
  );
};
