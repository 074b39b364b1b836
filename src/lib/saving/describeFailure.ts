import { explainFailure } from "@/lib/ajax";

/**
 * Why something was not stored or deleted, for the screens whose failures the data client doesn't tell. The
 * usual words of a screen stand for all that has no reason of its own.
 */
export const describeFailure = (failure: unknown, usual: string): string => {
  const { cause, notice } = Object(failure);
  return notice ?? explainFailure(failure) ?? explainFailure(cause) ?? usual;
};
