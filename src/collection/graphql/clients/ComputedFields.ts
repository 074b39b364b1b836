import { LocalState } from "@apollo/client/local-state";
import type { FormattedExecutionResult } from "graphql";

/**
 * Lets documents select fields that the cache's policies compute. The stock class looks for resolvers
 * in every record of every answer, and fills in what the cache held at that place before.
 */
export class ComputedFields extends LocalState {
  override async execute<Data>({
    remoteResult = {},
  }: Parameters<LocalState["execute"]>[0]): Promise<FormattedExecutionResult<Data>> {
    return remoteResult;
  }
}
