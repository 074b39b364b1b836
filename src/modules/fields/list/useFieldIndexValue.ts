import { useEffect, useMemo, useRef } from "react";
import type { FieldIndexValue } from "../FieldIndexContext";
import { useRenderStrategy } from "./useRenderStrategy";

type Actions = Omit<FieldIndexValue, "renderStrategy" | "year">;

interface FieldIndexInput {
  actions: Actions;
  /** How many fields are listed. */
  fieldCount: number;
  year: number;
}

/** The value of the list's context. It stays the same while only the actions' insides change. */
export const useFieldIndexValue = ({
  actions,
  fieldCount,
  year,
}: FieldIndexInput): FieldIndexValue => {
  const renderStrategy = useRenderStrategy(fieldCount);
  const latest = useRef(actions);
  useEffect(() => {
    latest.current = actions;
  });

  return useMemo(
    () => ({
      onAddCrop: (fieldId) => latest.current.onAddCrop(fieldId),
      onDeleteField: (fieldId) => latest.current.onDeleteField(fieldId),
      onEditBoundaries: (fieldId) => latest.current.onEditBoundaries(fieldId),
      onEditField: (fieldId) => latest.current.onEditField(fieldId),
      renderStrategy,
      year,
    }),
    [renderStrategy, year],
  );
};
