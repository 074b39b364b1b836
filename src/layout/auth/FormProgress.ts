import type { ReactNode } from "react";

/** How far a form's request has come. */
export interface FormProgress {
  /** What went wrong, if anything did. */
  error?: ReactNode;
  /** A request is out. */
  loading: boolean;
}
