import type { ComponentProps } from "react";
import { type TagOption, TagSelectGroup } from "@/components/ro-ru/choice";

interface FilterTagsProps<Value extends string | number> {
  id: string;
  label: string;
  options: readonly TagOption<Value>[];
  value: ComponentProps<typeof TagSelectGroup>["value"];
  onChange: (values: Value[]) => void;
}

/** A filter of which several values may hold at once. Without any to choose from it is left out. */
export const FilterTags = <Value extends string | number>(props: FilterTagsProps<Value>) =>
  props.options.length > 0 && <TagSelectGroup {...props} isMulti showBulkSelect />;
