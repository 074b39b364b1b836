import type { ApolloClient } from "@apollo/client";
import { ApolloProvider } from "@apollo/client/react";
import type { ComponentType } from "react";

/** The component under a client of its own: every data hook inside uses that client. */
export const wrapWithProvider = <Props extends object>(
  Component: ComponentType<Props>,
  client: ApolloClient,
) => {
  const WithProvider = (props: Props) => (
    <ApolloProvider client={client}>
      <Component {...props} />
    </ApolloProvider>
  );
  return WithProvider;
};
