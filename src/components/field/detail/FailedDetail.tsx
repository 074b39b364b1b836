import type { ApolloClient } from "@apollo/client";
import type { DocumentNode } from "graphql";
import { marketingClient } from "@/collection/graphql/clients";
import { Button } from "@/components/ro-ru/button";
import { useAsyncFn } from "@/hooks/useAsyncFn";
import { BlankDetail } from "./BlankDetail";

interface FailedDetailProps {
  /** What is missing, as "The crops". */
  subject: string;
  /** What has failed, and is asked for again. */
  query: DocumentNode;
  /** The one that has asked. */
  client?: ApolloClient;
}

/** Says that records could not be read, so that nobody takes them for missing. */
export const FailedDetail = ({ client = marketingClient, subject, query }: FailedDetailProps) => {
  const [{ loading }, retry] = useAsyncFn(async () => {
    await client.refetchQueries({ include: [query] });
  });
  return (
    <BlankDetail role="alert">
      {subject} could not be loaded.
      <Button color="primary" link loading={loading} onClick={retry}>
        Try again
      </Button>
    </BlankDetail>
  );
};
