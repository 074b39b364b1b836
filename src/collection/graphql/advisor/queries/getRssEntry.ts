/*
 * Reads one feed entry as rssEntry, with an optional date. The operation is named getRssFeedEntry,
 * unlike the constant, which matters when refetching by name.
 */
import { gql, type TypedDocumentNode } from "@apollo/client";
import type {
  GetRssFeedEntryQuery,
  GetRssFeedEntryQueryVariables,
} from "@/collection/graphql/generated";

export const getRssEntry: TypedDocumentNode<GetRssFeedEntryQuery, GetRssFeedEntryQueryVariables> =
  gql`
  query getRssFeedEntry($date: String) {
    rssEntry: getRssFeedEntry(date: $date) {
      authors {
        name
      }
      links {
        href
        rel
        type
      }
      published
      summary
      title
    }
  }
`;
