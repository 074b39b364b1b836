export { Checkbox, type CheckboxProps } from "./Checkbox";
export { Radio, type RadioProps } from "./Radio";
export { RadioGroup } from "./RadioGroup";
export { Select, type SelectOption, type SelectProps } from "./Select";
export { TagSelectGroup } from "./TagSelectGroup";
export { TextArea } from "./TextArea";
export type { TagOption, TagSelection, TagValue } from "./tagOptions";
