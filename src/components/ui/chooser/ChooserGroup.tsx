import { useId } from "react";
import type { ChooserGroupProps } from "./sections";

/** Options under a heading. */
export const ChooserGroup = ({ children, label }: ChooserGroupProps) => {
  const id = useId();
  return (
    // biome-ignore lint/a11y/useSemanticElements: a list's group, not a form's
    <div role="group" aria-labelledby={id}>
      <div id={id} className="result-header">
        {label}
      </div>
      {children}
    </div>
  );
};
