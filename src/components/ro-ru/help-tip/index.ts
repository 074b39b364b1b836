export { HelpTip } from "./HelpTip";
