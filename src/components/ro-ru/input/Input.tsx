import { BasicInput } from "./BasicInput";
import { withBorder } from "./withBorder";

/** The text input of every form. */
export const Input = withBorder(BasicInput);
