export { BorderRadius } from "./BorderRadius";
export { Borders } from "./Borders";
export { Mixins } from "./Mixins";
export { Spacing, type SpacingName } from "./Spacing";
export { Typography } from "./Typography";
export { Variables } from "./Variables";
