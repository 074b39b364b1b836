export { Checkbox } from "./Checkbox";
export { Radio } from "./Radio";
export { RadioGroup } from "./RadioGroup";
export { Select, type SelectOption } from "./Select";
export { TagSelectGroup } from "./TagSelectGroup";
export { TextArea } from "./TextArea";
export type { TagOption } from "./tagOptions";
