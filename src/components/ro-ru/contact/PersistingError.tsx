import type { ReactNode } from "react";
import { SupportEmailLink } from "./SupportEmailLink";

/** Whom to tell when trying again doesn't help. The children end the sentence. */
export const PersistingError = ({ children = "." }: { children?: ReactNode }) => (
  <p>
    If this error persists, please let us know by contacting our{" "}
    <SupportEmailLink>support team</SupportEmailLink>
    {children}
  </p>
);
