import type { OperationVariables } from "@apollo/client";

/** The options of a query hook: to be given where the query can't do without variables. */
export type OptionalWithoutVariables<Variables extends OperationVariables, Options> =
  Record<string, never> extends Variables ? [options?: Options] : [options: Options];
