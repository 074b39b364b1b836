export { BorderRadius } from "./BorderRadius";
export { Borders } from "./Borders";
export { Breakpoints } from "./Breakpoints";
export { Mixins } from "./Mixins";
export { Spacing, type SpacingName } from "./Spacing";
export { Transitions } from "./Transitions";
export { Typography } from "./Typography";
export { Variables } from "./Variables";
