export {
  Definition,
  Label,
  SectionHeader,
  StyledGrid,
  StyledTableColumn,
} from "./activityElements";
export { styles } from "./activityStyles";
