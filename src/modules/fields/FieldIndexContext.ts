import { createContext } from "react";
import type { BasicFieldFragment } from "@/collection/graphql/generated";

/** How eagerly a part of a long list is drawn: at once, or only near the window. */
export type RenderStrategy = "standard" | "delayed" | "throttled";

export interface FieldIndexValue {
  onAddCrop: (fieldId: number) => void;
  onEditField: (fieldId: number) => void;
  onDeleteField: (field: BasicFieldFragment) => void;
  onEditBoundaries: (fieldId: number) => void;
  renderStrategy: { card: RenderStrategy; rainfall: RenderStrategy };
  /** The crop year that the list shows. */
  year: number;
}

/** What the field list hands to everything drawn inside it. */
export const FieldIndexContext = createContext<FieldIndexValue | null>(null);
