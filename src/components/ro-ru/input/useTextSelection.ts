import { type RefObject, useEffect } from "react";

interface TextSelection {
  /** Selects the whole text when the input is first drawn. */
  autoSelect?: boolean;
  /** Selects the whole text whenever it turns true. */
  isSelected?: boolean;
}

export const useTextSelection = (
  input: RefObject<HTMLInputElement | null>,
  { autoSelect, isSelected }: TextSelection,
) => {
  // biome-ignore lint/correctness/useExhaustiveDependencies: the first drawing alone counts
  useEffect(() => {
    if (autoSelect) input.current?.select();
  }, []);

  useEffect(() => {
    if (isSelected) input.current?.select();
  }, [input, isSelected]);
};
