import { Children, type ReactNode } from "react";
import { Spacing } from "@/components/ro-ru/constants";
import type { StyleRule } from "@/components/ro-ru/styles/kitStyleSheet";
import { useViewType, type ViewType } from "@/hooks/useViewType";

export type FormLayout = "columnar" | "flow-horizontal" | "flow-vertical";

const column = "minmax(0, 1fr)";

/** Only the gap spaces the rows. Doubled, to win over a row's own margin. */
const flow: StyleRule = {
  display: "grid",
  gridGap: Spacing.regular,
  "&& > *": { marginBottom: 0 },
};

const layouts: Record<FormLayout, (viewType: ViewType, rows: number) => StyleRule> = {
  columnar: () => ({ display: "grid", gridTemplateColumns: column }),
  "flow-horizontal": (viewType) => ({
    ...flow,
    gridTemplateColumns: viewType === "desktop" ? `${column} ${column}` : column,
  }),
  "flow-vertical": (viewType, rows) => {
    if (viewType === "mobile") return { ...flow, gridTemplateColumns: column };
    return {
      ...flow,
      gridAutoColumns: column,
      gridAutoFlow: "column",
      gridTemplateRows: `repeat(${rows}, auto)`,
    };
  },
};

/** The grid of a form's rows, in one or two columns as the page is wide. */
export const useFormLayout = (
  layout: FormLayout | undefined,
  children: ReactNode,
): StyleRule | undefined => {
  const viewType = useViewType();
  const rows = Math.ceil(Children.toArray(children).length / 2);
  return layout && layouts[layout](viewType, rows);
};
