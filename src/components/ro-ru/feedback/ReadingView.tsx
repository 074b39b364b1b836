import type { ReactNode } from "react";
import type { Reading } from "@/collection/graphql/useReading";
import { LoadingFailure } from "./LoadingFailure";
import { LoadingWrapper } from "./LoadingWrapper";

export interface ReadingViewProps<Data> {
  of: Pick<Reading<Data>, "data" | "hasFailed" | "readAgain">;
  /** What is read, as in "Your fields could not be loaded". */
  subject: string;
  loadingText?: string;
  /** Draws the records once they are there. */
  children: (data: Data) => ReactNode;
}

/** Shows records, or that they are still loading, or that they could not be read. */
export const ReadingView = <Data,>({
  children,
  loadingText,
  of: { data, hasFailed, readAgain },
  subject,
}: ReadingViewProps<Data>) => {
  if (data) return children(data);
  if (hasFailed) {
    return <LoadingFailure onRetry={readAgain} title={`${subject} could not be loaded`} />;
  }
  return <LoadingWrapper loadingText={loadingText} />;
};
