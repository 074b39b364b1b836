import { cx } from "@emotion/css";
import type { ReactNode } from "react";
import { kitStyleSheet } from "@/components/ro-ru/styles/kitStyleSheet";

interface LoadingSpinnerProps {
  loading?: boolean;
  /** Fits a small place inside other content. */
  simple?: boolean;
  children?: ReactNode;
}

const { small } = kitStyleSheet.create({
  small: { height: "1.5rem", position: "relative", width: "1.5rem" },
});

/** A spinner in place of what is loading. */
export const LoadingSpinner = ({
  loading = true,
  simple = false,
  children,
}: LoadingSpinnerProps) =>
  loading ? (
    <div
      role="status"
      aria-label="Loading"
      className={simple ? cx("loading-spinner-only", kitStyleSheet.css(small)) : "loading-spinner"}
    />
  ) : (
    <span>{children}</span>
  );
