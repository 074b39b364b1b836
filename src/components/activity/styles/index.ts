export {
  Definition,
  Label,
  PrefixIcon,
  SectionHeader,
  StyledGrid,
  StyledTableColumn,
} from "./activityElements";
export { styles } from "./activityStyles";
