import type { GroupBase } from "react-select";
import CreatableSelect, { type CreatableProps } from "react-select/creatable";
import { useKitProps } from "./Chooser";

/** A chooser that also takes what was typed. */
export const CreatableChooser = <Option, IsMulti extends boolean = false>(
  props: CreatableProps<Option, IsMulti, GroupBase<Option>>,
) => <CreatableSelect {...useKitProps(props)} />;
