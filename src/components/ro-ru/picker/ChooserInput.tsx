import { components, type GroupBase, type InputProps } from "react-select";

/** A select's text field. It is described by the error of its row, beside what the select tells itself. */
export const ChooserInput = <Option, IsMulti extends boolean, Group extends GroupBase<Option>>(
  props: InputProps<Option, IsMulti, Group>,
) => {
  const descriptions = [props["aria-errormessage"], props["aria-describedby"]].filter(Boolean);
  return <components.Input {...props} aria-describedby={descriptions.join(" ") || undefined} />;
};
