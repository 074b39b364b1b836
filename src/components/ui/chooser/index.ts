export { Chooser, type ChooserChoice } from "./Chooser";
